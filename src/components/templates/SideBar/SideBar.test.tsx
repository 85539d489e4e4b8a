/*
 * Tests the side bar through a whole page, as a column in wide windows and as an overlay in narrow
 * ones. Each test starts at phone size with no icons from the server, and sets another size or
 * answer before it opens the page. The overlay is loaded on demand, so the checks wait for it
 * rather than expect it at once.
 */
import { beforeEach, expect, test, vi } from 'vitest'
import { page, userEvent } from 'vitest/browser'
import { renderInApp } from '@/components/testing/renderInApp'
import { defaultState } from '@/modules/Core/state/defaultState'
import { SimplePage } from '../SimplePage/SimplePage'

/**
 * Vitest moves `vi.mock` above the imports, so the function its factory uses must be hoisted along
 * with it.
 */
const { getImagesSrcFromIds } = vi.hoisted(() => ({ getImagesSrcFromIds: vi.fn<() => Promise<object[]>>() }))
vi.mock('@/helpers/images/images.helper', () => ({ getImagesSrcFromIds }))

const service = (name: string, orderIndex: number, imageId?: string) => ({
  name,
  navigation: { isEnabled: true, orderIndex, name, imageId },
})

function openPage(path = '/events', icon = 'icon') {
  // Listed out of order on purpose: the indexes 2, 1, 3 must put Content before Event.
  const list = [service('Event', 2, icon), service('Content', 1), service('ServiceRequestsLightHelpdesk', 3)]
  const core = {
    services: { list, visited: [] },
    context: { ...defaultState.context, site: { id: '1', name: 'Harbour' } },
  }
  return renderInApp(<SimplePage title="Events" hasBackLink={false} />, { path, core })
}

const sideBar = page.getByTestId('sidebar')
const menuButton = page.getByRole('button', { name: 'Open navigation' })

beforeEach(async () => {
  // Also removes the rejection or the icon that an earlier test had set.
  getImagesSrcFromIds.mockReset().mockResolvedValue([])
  await page.viewport(390, 844)
})

test('a wide window shows the site’s services in order, without the helpdesk for other users', async () => {
  await page.viewport(720, 800)
  await openPage()
  await expect.element(sideBar.getByText('Home', { exact: true })).toBeInTheDocument()
  const names = sideBar
    .getByRole('link')
    .elements()
    .map(link => link.textContent)
  // The site and Home come first, then Newsfeed with index 1 and Events with index 2. The
  // helpdesk, index 3, must be missing.
  expect(names).toEqual(['Harbour', 'Home', 'Newsfeed', 'Events'])

  // The button carries this name only while the column is collapsed, so the click also proves how
  // it starts.
  await sideBar.getByRole('button', { name: 'expand menu' }).click()
  await expect.element(sideBar.getByText('Services')).toBeVisible()
})

test('on a narrow window the menu takes the focus, and Escape gives it back', async () => {
  await openPage()
  await menuButton.click()
  await expect.element(sideBar).toBeVisible()
  // Polled because the focus may move a moment after the menu becomes visible.
  await expect.poll(() => sideBar.element().contains(document.activeElement)).toBe(true)
  await userEvent.keyboard('{Escape}')
  await expect.element(sideBar).not.toBeInTheDocument()
  await expect.element(menuButton).toHaveFocus()
})

test('a choice leads to its page and closes the menu', async () => {
  await openPage()
  await menuButton.click()
  await sideBar.getByRole('link', { name: 'Newsfeed' }).click()
  await expect.element(sideBar).not.toBeInTheDocument()
  expect(window.location.pathname).toBe('/content')
})

test('turning a phone upright does not open the menu over the page', async () => {
  await page.viewport(844, 390)
  await openPage()
  // Leaves the column expanded, which is the state that must not carry over to the overlay.
  await sideBar.getByRole('button', { name: 'expand menu' }).click()
  await page.viewport(390, 844)
  // Needs a menu that has closed by itself: an overlay still open would be in the way of this
  // button.
  await menuButton.click()
  await expect.element(sideBar).toBeVisible()
})

test('a press beside the menu closes it', async () => {
  await openPage()
  await menuButton.click()
  await expect.element(sideBar).toBeVisible()
  // At x = 370 of 390 the press lands near the right edge, beside the menu. `force` skips the
  // check that the body itself is what receives it.
  await userEvent.click(document.body, { position: { x: 370, y: 400 }, force: true })
  await expect.element(sideBar).not.toBeInTheDocument()
})

test('the built-in icons stand in when the site’s own don’t arrive', async () => {
  await page.viewport(1280, 800)
  getImagesSrcFromIds.mockRejectedValue(new Error('offline'))
  await openPage('/events', 'lost')
  await expect.element(sideBar.getByRole('link', { name: 'Events' })).toBeVisible()
  // The link alone would not be enough, as its text shows without any icon.
  expect(
    sideBar.getByRole('link', { name: 'Events' }).element().querySelector('svg.service_icon'),
  ).not.toBeNull()
})

test('a hostile icon draws and does nothing else', async () => {
  await page.viewport(1280, 800)
  // Has a size but no `viewBox`, and tries to run code both from an attribute and from a script
  // element.
  const content =
    '<svg width="48" height="48" onload="hacked()"><script>hacked()</script><path d="M0 0h48v48z"/></svg>'
  getImagesSrcFromIds.mockResolvedValue([{ id: 'evil', content }])
  await openPage('/events', 'evil')
  const link = sideBar.getByRole('link', { name: 'Events' })
  // Waits until the icon is drawn; before that, the check for leftovers would pass on an empty
  // link.
  await expect.poll(() => link.element().querySelector('path')).not.toBeNull()
  // The box is derived from the width and height of 48.
  expect(link.element().querySelector('svg')?.getAttribute('viewBox')).toBe('0 0 48 48')
  expect(link.element().innerHTML).not.toMatch(/hacked/)
})

test('pages outside the site have no side bar', async () => {
  await openPage('/onboarding/location')
  // Once the heading is there the page has rendered, so a missing menu button means something.
  await expect.element(page.getByRole('heading', { name: 'Events' })).toBeVisible()
  await expect.element(menuButton).not.toBeInTheDocument()
  await page.viewport(1280, 800)
  await expect.element(sideBar).not.toBeInTheDocument()
})
