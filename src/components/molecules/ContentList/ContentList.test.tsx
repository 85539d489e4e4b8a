/*
 * Checks how many items the list draws, when it asks for more and how it reacts to new items.
 * `draw` places items of 100 pixels in a scroller of 600, so real layout and scrolling trigger the
 * loading. The tests share one `onLoadMore` mock, whose calls are cleared before each test.
 */
import { beforeEach, expect, test, vi } from 'vitest'
import { page } from 'vitest/browser'
import { render } from 'vitest-browser-react'
import type { ListConfig } from '../TilesList/types'
import { ContentList } from './ContentList'

const makeItems = (count: number) => Array.from({ length: count }, (_, index) => ({ id: String(index) }))
const onLoadMore = vi.fn()
/**
 * Counts afresh at each call, so that `expect.poll` can repeat it until a batch is drawn.
 */
const tileCount = () => page.getByRole('listitem').elements().length
/**
 * Leaves time for a surplus request or a late drawing to show up.
 */
const settled = () => new Promise(resolve => setTimeout(resolve, 150))

const draw = (count: number, config?: ListConfig) => (
  <div data-testid="page" style={{ height: 600, overflow: 'auto' }}>
    <ContentList
      items={makeItems(count)}
      config={config}
      itemRenderer={({ id }) => <div style={{ height: 100 }}>{id}</div>}
      noResults={{ title: 'Nothing' }}
      onLoadMore={onLoadMore}
    />
  </div>
)

function scrollTo(place: 'start' | 'end') {
  // The browser caps `scrollTop` at the largest possible offset, so the full height always leads
  // to the end.
  const scroller = page.getByTestId('page').element()
  scroller.scrollTop = place === 'end' ? scroller.scrollHeight : 0
}

beforeEach(() => onLoadMore.mockReset())

// Each row gives the item count, the config, the tile counts to wait for, with a scroll to the end
// after each, and the expected requests. With 50 items the second batch shows them all, but only a
// third step, to 75, exceeds the length and ends the loading; hence two requests.
test.each<[string, number, ListConfig | undefined, number[], number]>([
  ['60 items come in steps', 60, undefined, [25, 50, 60], 2],
  ['an exact number of steps asks once more for further items', 50, undefined, [25, 50, 50], 2],
  ['all at once, asking for more at the end', 30, { displayedItemsNum: 0 }, [30], 1],
  ['all at once, without asking', 30, { disableInfiniteScroll: true }, [30], 0],
])('%s', async (_, count, config, steps, requests) => {
  await render(draw(count, config))
  for (const step of steps) {
    await expect.poll(tileCount).toBe(step)
    scrollTo('end')
  }
  await expect.poll(() => onLoadMore.mock.calls.length).toBe(requests)
  // The poll passes as soon as the number is right, for zero even at once. Only the pause shows
  // that no further request follows.
  await settled()
  expect(onLoadMore).toHaveBeenCalledTimes(requests)
})

test('what follows a long folded section is there after a few steps', async () => {
  const sections = ['Archive', 'Today'].map(title => ({
    title,
    isCollapsedByDefault: title === 'Archive',
    // Only the last of the 3000 items belongs to "Today", so that section has nothing to show
    // until the whole list is reached.
    filter: (items: { id: string }[]) => items.filter(({ id }) => (id === '2999') === (title === 'Today')),
  }))
  await render(
    <ContentList
      items={makeItems(3000)}
      sections={sections}
      config={{ collapsibleSections: true }}
      itemRenderer={({ id }) => id}
      onLoadMore={onLoadMore}
    />,
  )
  await expect.element(page.getByRole('button', { name: 'Today' })).toBeVisible()
  // The folded section adds no height, so the batches double: the shown number goes from 25 to 50,
  // 100, 200 and on to 3200 in seven requests. Steps of 25 would take 119.
  expect(onLoadMore.mock.calls.length).toBeLessThan(12)
})

test('another number of items starts again at the first step', async () => {
  const screen = await render(draw(80))
  scrollTo('end')
  await expect.poll(tileCount).toBe(50)
  // At the bottom, the shortened list would have its end in view and load the second batch at
  // once, so 25 tiles might never be seen.
  scrollTo('start')
  await screen.rerender(draw(70))
  await expect.poll(tileCount).toBe(25)
})

test('a long list draws only what is near, and keeps its length', async () => {
  await render(draw(2000, { disableInfiniteScroll: true }))
  await settled()
  expect(tileCount()).toBeLessThan(200)
  const scroller = page.getByTestId('page').element()
  // At 100 pixels an item, this is near item 1000.
  scroller.scrollTop = 100_000
  await expect.element(page.getByText('1002', { exact: true })).toBeInTheDocument()
  expect(tileCount()).toBeLessThan(200)

  const length = scroller.scrollHeight
  scroller.scrollTop = 0
  await expect.element(page.getByText('3', { exact: true })).toBeVisible()
  expect(scroller.scrollHeight).toBe(length)
})

test('an empty list says so, a loading one is silent', async () => {
  const screen = await render(<ContentList items={[]} noResults={{ title: 'Nothing' }} />)
  await expect.element(page.getByText('Nothing')).toBeVisible()
  await screen.rerender(<ContentList items={[]} noResults={{ title: 'Nothing' }} isLoading />)
  // Doesn't wait: the loading list renders nothing from its first render on.
  expect(page.getByText('Nothing').elements()).toHaveLength(0)
})

test('of two items with one id both are shown, and both go', async () => {
  const drawItems = (...ids: string[]) => (
    <ContentList items={ids.map(id => ({ id }))} itemRenderer={({ id }) => <p>{id}</p>} />
  )
  const shown = () => [...document.querySelectorAll('p')].map(({ textContent }) => textContent)
  const screen = await render(drawItems('soup', 'soup', 'cake'))
  expect(shown()).toEqual(['soup', 'soup', 'cake'])
  // React may leave elements behind when siblings share a key, so both "soup" entries must be seen
  // to go.
  await screen.rerender(drawItems('cake', 'tea'))
  expect(shown()).toEqual(['cake', 'tea'])
})
