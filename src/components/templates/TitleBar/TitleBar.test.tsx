/*
 * Tests the title bar in a real browser page, mostly through `SimplePage`. The cases cover which
 * parts appear for a given title, where the back button leads, whether a long title fits on a
 * phone, and how a widget is named for assistive technology.
 */
import { beforeEach, expect, onTestFinished, test } from 'vitest'
import { page } from 'vitest/browser'
import { BellFill24Icon } from '@/assets/icons/line/BellFill24Icon'
import { renderInApp } from '@/components/testing/renderInApp'
import { history } from '@/helpers/history'
import { SimplePage, type SimplePageProps } from '../SimplePage/SimplePage'
import { CAPTION_TYPE, TitleBar } from './TitleBar'

/**
 * A locator is looked up anew at each use, so it can be shared by the tests.
 */
const backButton = page.getByRole('button', { name: 'Return to the previous page' })

// Resets the window size, since some tests change it.
beforeEach(() => page.viewport(700, 800))

// Each row holds a name, the props, whether a back button is expected, and the tab's title. An
// empty title still brings the back button, but a missing one does not.
test.each<[string, SimplePageProps, boolean, string]>([
  ['a title and the way back', { title: 'Menu' }, true, 'Menu - Kestra'],
  [
    'a title without the way back',
    { title: 'Menu', hasBackLink: false, tabTitle: 'Lunch' },
    false,
    'Lunch - Kestra',
  ],
  ['an empty title', { title: '' }, true, 'Kestra'],
  ['no title', {}, false, 'Kestra'],
])('%s', async (_, props, hasBackButton, tabTitle) => {
  await renderInApp(<SimplePage {...props} />)
  // Polls until the tab has its title, so the immediate checks below run on a rendered page.
  await expect.poll(() => document.title).toBe(tabTitle)
  expect(backButton.elements()).toHaveLength(hasBackButton ? 1 : 0)
  // An empty title must not leave an empty heading behind.
  expect(page.getByRole('heading').elements()).toHaveLength(props.title ? 1 : 0)
})

test.each([
  ['the page before this one', undefined, '/sites'],
  ['the page that the screen names', '/services', '/services'],
])('the back button leads to %s', async (_, backButtonCustomPath, path) => {
  // Records the location at the moment of the callback. The value '/events' proves that it runs
  // before the navigation.
  const steps: string[] = []
  await renderInApp(
    <SimplePage
      title="Events"
      backButtonCustomPath={backButtonCustomPath}
      onBackButtonClick={() => steps.push(history.location.pathname)}
    />,
    { path: '/sites' },
  )
  // Makes '/sites' the previous page, which is the expected target when no custom path is given.
  history.push('/events')
  await backButton.click()
  expect(steps).toEqual(['/events'])
  expect(history.location).toMatchObject({ pathname: path, state: { fromBackButton: true } })
})

test.each(['100%', '200%'])('on a phone with text at %s the whole title can be read', async size => {
  const root = document.documentElement
  // Registered before the change, so the font size is restored even if the test fails.
  onTestFinished(() => void root.style.removeProperty('font-size'))
  root.style.fontSize = size
  await page.viewport(390, 844)
  const widget = <TitleBar.Widget label={key => key} labelKey="News" Icon={BellFill24Icon} linkTo="/news" />
  await renderInApp(
    <TitleBar>
      <TitleBar.Navigation
        caption={{ title: 'New request for someone else', captionType: CAPTION_TYPE.DISPLAY_PAGE_TITLE }}
      />
      <TitleBar.Widgets>
        {widget}
        {widget}
      </TitleBar.Widgets>
    </TitleBar>,
  )
  // Content that overflows makes the scroll size larger than the client size, so equal values mean
  // that nothing is cut off.
  const { scrollWidth, clientWidth, scrollHeight, clientHeight } = page.getByRole('heading').element()
  expect(scrollWidth).toBe(clientWidth)
  expect(scrollHeight).toBe(clientHeight)
})

// The name joins the label, the hidden text and the badge. It must be the same at 700 and at 960
// pixels, whether or not the label is visible.
test('a widget is named by its label and its badge at every width', async () => {
  const label = (key: string) => key
  await renderInApp(
    <TitleBar.Widget
      label={label}
      labelKey="News"
      srOnlyText="unread"
      Icon={BellFill24Icon}
      linkTo="/notifications"
      highlightText="99+"
    />,
  )
  const link = page.getByRole('link', { name: 'News unread 99+' })
  await expect.element(link).toBeVisible()
  await page.viewport(960, 800)
  await expect.element(link).toBeVisible()
})
