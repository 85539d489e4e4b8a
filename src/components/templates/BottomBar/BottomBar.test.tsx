/*
 * Tests in a real browser where the bar is and whether it covers anything. The cases go from the
 * bar's choice between floating and static to the focus and the scrolled end of whole pages. They
 * share one config and find the bar by its first button. Two tests poll the positions, as the
 * bar's measured height reaches the page only after a render.
 */
import { beforeEach, expect, test } from 'vitest'
import { page, userEvent } from 'vitest/browser'
import { renderInApp } from '@/components/testing/renderInApp'
import { Layout, LayoutBehaviorType } from '../Layout/Layout'
import { SimplePage } from '../SimplePage/SimplePage'
import { BottomBar, BottomBarPosition, BottomBarType, type BottomBarConfig } from './BottomBar'

const bottomBar: BottomBarConfig = {
  type: BottomBarType.ACTIONS_BAR,
  actions: [{ label: 'Send' }, { label: 'Cancel' }],
}

/**
 * Goes up from the button, as the wrapper has no test id. It relies on the class name containing
 * `bottomBar`.
 */
const getBar = () => page.getByRole('button', { name: 'Send' }).element().closest('[class*=bottomBar]')!

beforeEach(() => page.viewport(390, 844))

// The limit of 400 px is inclusive, so a dynamic bar is static at exactly that height.
test.each([
  [BottomBarPosition.DYNAMIC, 844, 'fixed'],
  [BottomBarPosition.DYNAMIC, 400, 'static'],
  [BottomBarPosition.STATIC, 844, 'static'],
])('a %s bar in a window %i px high is %s', async (position, height, expected) => {
  await page.viewport(390, height)
  await renderInApp(<BottomBar bottomBar={{ ...bottomBar, position }} />)
  expect(getComputedStyle(getBar()).position).toBe(expected)
})

/**
 * The text sits at the lower end of 2000 px, so its bottom edge marks where the content ends.
 */
const content = <p style={{ height: 2000, display: 'flex', alignItems: 'end' }}>the last line</p>

const pages = {
  'a simple page': <SimplePage actions={bottomBar.actions}>{content}</SimplePage>,
  'a layout': (
    <SimplePage>
      <Layout bottomBar={bottomBar}>{content}</Layout>
    </SimplePage>
  ),
  'a layout with the bar below its columns': (
    <SimplePage>
      <Layout
        bottomBar={bottomBar}
        layoutBehaviorType={LayoutBehaviorType.DoubleColumnCenteredBottomBarAndSideImageOnMobile}
      >
        {content}
      </Layout>
    </SimplePage>
  ),
}

test('a bar that does not float follows the content directly', async () => {
  await page.viewport(390, 400)
  await renderInApp(<SimplePage actions={bottomBar.actions}>{content}</SimplePage>)
  const end = page.getByText('the last line').element().getBoundingClientRect().bottom
  await expect.poll(() => getBar().getBoundingClientRect().top - end).toBeLessThan(50)
})

test('what gets the focus is not hidden behind the bar', async () => {
  await renderInApp(
    <SimplePage actions={bottomBar.actions}>
      {Array.from({ length: 30 }, (_, index) => (
        <input key={index} aria-label={`field ${index}`} style={{ flex: 'none', height: 44 }} />
      ))}
    </SimplePage>,
  )
  page.getByLabelText('field 0', { exact: true }).element().focus()
  // Twenty presses lead to field 20. The 21 fields up to it take 924 px at 44 px each, more than
  // the 844 px window, so the page has to scroll.
  for (let presses = 0; presses < 20; presses++) {
    await userEvent.tab()
    const field = document.activeElement!.getBoundingClientRect()
    expect(field.bottom).toBeLessThanOrEqual(getBar().getBoundingClientRect().top)
  }
})

test.each(
  Object.entries(pages).flatMap(([name, element]) =>
    [390, 800, 1200].map(width => [name, width, element] as const),
  ),
)('the bar of %s leaves the end of the content free at %i px', async (_, width, element) => {
  await page.viewport(width, 800)
  await renderInApp(element)
  const bar = getBar()
  await expect
    .poll(() => {
      // Scrolls again at each try, as the space for the bar may be added after the first one and
      // makes the page longer. 10,000 is beyond the end, where the browser stops by itself.
      document.getElementById('Content')!.scrollTo(0, 10_000)
      const lastLine = page.getByText('the last line').element().getBoundingClientRect()
      return bar.getBoundingClientRect().top >= lastLine.bottom
    })
    .toBe(true)
})
