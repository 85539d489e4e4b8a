/*
 * Pins down which addresses may stay in the app, which open outside it and what is added to them
 * on the way. The opening tests replace the last step, the bridge or window.open, with a spy and
 * count its calls. openUrl ignores a URL repeated within 500 ms and keeps that memory between
 * tests, so consecutive openings here are spelled differently.
 */
import { afterEach, expect, test, vi } from 'vitest'
import { defaultState } from '@/modules/Core/state/defaultState'
import { bridge } from '@/native'
import { createAppStore } from '@/store/createAppStore'
import {
  addParamsToSurveyUrl,
  isInternalPath,
  openStore,
  openUrl,
  updateRelativePathUrl,
  widgetTileAction,
} from './urls'

vi.mock('@/config/settings', async importOriginal => ({
  ...(await importOriginal<object>()),
  APP_HOST: 'https://app.example',
}))

afterEach(() => vi.restoreAllMocks())

// A double slash counts only at the start, so "/events/7?a=//b" passes. Browsers read a backslash
// there as a slash, which makes "/\other.example" another host.
test.each([
  ['/events/7?a=//b', true],
  ['/', true],
  ['//other.example', false],
  ['/\\other.example', false],
  ['/\t/other.example', false],
  ['https://other.example', false],
  ['javascript:alert(1)', false],
  ['events', false],
  ['', false],
  [null, false],
])('the path %j stays inside the app: %s', (path, expected) => expect(isInternalPath(path)).toBe(expected))

test.each([
  ['https://other.example', 1],
  ['mailto:a@b.example', 1],
  ['tel:+420123', 1],
  ['javascript:alert(1)', 0],
  ['data:text/html,x', 0],
  ['https://', 0],
])('"%s" opens %d pages', async (url, times) => {
  const open = vi.spyOn(window, 'open').mockReturnValue(null)
  await openUrl(url)
  expect(open).toHaveBeenCalledTimes(times)
})

test.each([
  ['http://store.example/app', 1],
  ['itms://apps.example/app', 1],
  ['itms-appss://apps.example/app', 1],
  ['market://details?id=app', 1],
  ['javascript:alert(1)', 0],
])('the store at "%s" opens %d times', async (url, times) => {
  const open = vi.spyOn(bridge, 'openInBrowser').mockResolvedValue()
  await openStore(url)
  expect(open).toHaveBeenCalledTimes(times)
})

test('the toolbar of an opened page has the site’s colour', async () => {
  const open = vi.spyOn(bridge, 'openInBrowser').mockResolvedValue()
  const theme = { id: 't', name: 'Green', settings: [{ key: 'mainColor', value: '#0a0' }] }
  for (const [address, siteTheme, toolbarColor] of [
    ['https://other.example/', null, '#283897'],
    ['https://green.example/', theme, '#0a0'],
  ] as const) {
    // getToolbarColor reads the store at the moment of opening, so each store must exist before
    // openUrl runs.
    createAppStore({
      Core: { ...defaultState, context: { ...defaultState.context, theme: siteTheme && { ...theme } } },
    })
    await openUrl(address, 'survey')
    expect(open).toHaveBeenLastCalledWith(address, { target: 'survey', toolbarColor })
  }
})

test.each([
  ['HTTPS://other.example', false, 'opens'],
  ['HTTPS://other.example', true, 'moves'],
  ['/events', false, 'moves'],
])('a tile to %s, click handled: %s, %s', (url, defaultPrevented, outcome) => {
  const open = vi.spyOn(bridge, 'openInBrowser').mockResolvedValue()
  const push = vi.fn<(to: unknown) => void>()
  widgetTileAction({ defaultPrevented }, url, { push })
  // widgetTileAction doesn't wait for openUrl, but that reaches the bridge before its first await,
  // so the call is already recorded.
  expect(outcome === 'opens' ? open : push).toHaveBeenCalledOnce()
  expect(outcome === 'opens' ? push : open).not.toHaveBeenCalled()
})

// The empty last name and the null site add no parameters, and the fragment "#top" is dropped.
test('a survey learns who answers it, and nothing empty', () =>
  expect(
    addParamsToSurveyUrl('https://survey.example/s?id=1#top', {
      user: { contactId: 'u1', firstName: 'Ann Lee', lastName: '', contract: { id: 'c1', name: 'R&D' } },
      site: null,
    }),
  ).toBe(
    'https://survey.example/s?id=1&contact_id=u1&contact_first_name=Ann+Lee&contract_id=c1&contract_name=R%26D',
  ))

test('links within the site get its host in the phone app only', () => {
  const html = '<a href="/legal">a</a> <a href="//other.example">b</a> <a href="https://other.example">c</a>'
  expect(updateRelativePathUrl(html)).toBe(html)
  // Until here the real bridge answers, and the links stay as they are.
  vi.spyOn(bridge, 'isNative').mockReturnValue(true)
  expect(updateRelativePathUrl(html)).toBe(html.replace('"/legal', '"https://app.example/legal'))
})
