/*
 * Runs the list in a real browser, since folding, sticky titles, scrolling and late drawing depend
 * on layout. The tests build sections that filter a few dishes by course, draw them with a config
 * and compare the texts of all paragraphs in document order. As the item renderer draws one
 * paragraph per dish, that list tells which sections are open and in what order.
 */
import { expect, test, vi } from 'vitest'
import { page, userEvent } from 'vitest/browser'
import { render } from 'vitest-browser-react'
import type { ListConfig, ListSection } from '../TilesList/types'
import { SectionedTilesList } from './SectionedTilesList'

interface Dish {
  id: string
  course: string
}

/**
 * No dish has the course Salads, which makes that section the empty one.
 */
const dishes: Dish[] = [
  { id: 'Broth', course: 'Soups' },
  { id: 'Borscht', course: 'Soups' },
  { id: 'Steak', course: 'Mains' },
  { id: 'Cake', course: 'Sweets' },
]
/**
 * The title doubles as the course to filter by, unless the settings bring a filter of their own.
 */
const section = (title: string, settings?: Partial<ListSection<Dish>>): ListSection<Dish> => ({
  title,
  filter: items => items.filter(({ course }) => course === title),
  ...settings,
})
/**
 * Builds new section objects on each call, so a rerender with them shows that state hangs on
 * titles and not on object identity.
 */
const courses = () => ['Soups', 'Salads', 'Mains', 'Sweets'].map(title => section(title))
const draw = (config: ListConfig, sections = courses(), items = dishes) => (
  <SectionedTilesList
    items={items}
    sections={sections}
    config={config}
    itemRenderer={({ id }) => <p>{id}</p>}
  />
)
const shown = () => [...document.querySelectorAll('p')].map(({ textContent }) => textContent)
/**
 * Finds a title only while it is a button, thus only with `collapsibleSections` set to true.
 */
const header = (name: string) => page.getByRole('button', { name })

test('sections open and close by pointer and keyboard, and an empty one is not drawn', async () => {
  // Given to Soups alone, which starts closed.
  const onExpand = vi.fn()
  const [soups, ...others] = courses()
  await render(
    draw({ collapsibleSections: true }, [{ ...soups!, isCollapsedByDefault: true, onExpand }, ...others]),
  )
  expect(shown()).toEqual(['Steak', 'Cake'])
  expect(page.getByText('Salads').elements()).toHaveLength(0)

  await header('Soups').click()
  expect(shown()).toEqual(['Broth', 'Borscht', 'Steak', 'Cake'])
  // Focus and Enter take the keyboard's way through the button, without a pointer click.
  header('Mains').element().focus()
  await userEvent.keyboard('{Enter}')
  expect(shown()).toEqual(['Broth', 'Borscht', 'Cake'])
  // The one call comes from opening Soups.
  expect(onExpand).toHaveBeenCalledTimes(1)
})

test('folding a long section in its midst leads to the next one, not to the end of the list', async () => {
  // 500 dishes in each of two courses make the first section far taller than the page of 600
  // pixels.
  const manyDishes = ['Soups', 'Mains'].flatMap(course =>
    Array.from({ length: 500 }, (_, index) => ({ id: `${course} ${index}`, course })),
  )
  await render(
    <div data-testid="page" style={{ height: 600, overflow: 'auto' }}>
      {draw({ collapsibleSections: true }, courses(), manyDishes)}
    </div>,
  )
  // Scrolls deep into Soups. Once its tiles are gone, the old scroll offset no longer fits the
  // content, and the header has to be brought back into view.
  page.getByTestId('page').element().scrollTop = 9000
  await header('Soups').click()
  for (const name of ['Soups', 'Mains']) await expect.element(header(name)).toBeInViewport()
  await expect.element(page.getByText('Mains 0', { exact: true })).toBeInViewport()
})

test('of single sections, opening one closes the other', async () => {
  await render(draw({ collapsibleSections: true, singleExpandedSection: true }))
  // With a single expanded section, only the one at position 0 starts open.
  expect(shown()).toEqual(['Broth', 'Borscht'])
  await header('Sweets').click()
  expect(shown()).toEqual(['Cake'])
})

test('a section without a title stays open, as nothing could open it', async () => {
  const sections = [section('Soups'), section('', { filter: () => dishes.slice(3) })]
  await render(draw({ collapsibleSections: true, singleExpandedSection: true }, sections))
  expect(shown()).toEqual(['Broth', 'Borscht', 'Cake'])
})

// The first rerender has equal titles, so Soups stays closed while Roast joins Mains. The second
// one drops Sweets, which changes the titles and opens Soups again; Roast is gone because the
// default dishes are back.
test('new items keep what is open, new titles start over', async () => {
  const config = { collapsibleSections: true }
  const screen = await render(draw(config))
  await header('Soups').click()
  await screen.rerender(draw(config, courses(), [...dishes, { id: 'Roast', course: 'Mains' }]))
  expect(shown()).toEqual(['Steak', 'Roast', 'Cake'])
  await screen.rerender(draw(config, courses().slice(0, 3)))
  expect(shown()).toEqual(['Broth', 'Borscht', 'Steak'])
})

// Without the setting there is neither a button nor forced content, so the section stays closed.
// An explicit false shows the content whatever the open state says.
test.each<[string, ListConfig, string[]]>([
  ['closed for good without marks', {}, []],
  ['open under plain titles', { collapsibleSections: false }, ['Broth', 'Borscht']],
])('a section that starts closed is %s', async (_, config, items) => {
  await render(draw(config, [section('Soups', { isCollapsedByDefault: true })]))
  await expect.element(page.getByRole('heading', { name: 'Soups' })).toBeVisible()
  expect(shown()).toEqual(items)
})

// Red's own filter would let Steak and Cake pass too, but it gets only the two soups and keeps
// Borscht. Fish finds nothing and is left out before keys are given, so Red becomes `0-0` although
// it is second in the settings.
test('sub-sections choose from their section, and titles tell how many items they hold', async () => {
  const sections = [
    section('Soups', {
      sections: [
        section('Fish', { filter: () => [] }),
        section('Red', { filter: items => items.filter(({ id }) => id !== 'Broth') }),
      ],
    }),
  ]
  await render(draw({ displaySectionItemNumber: true }, sections))
  const headings = page.getByRole('heading').elements()
  expect(headings.map(({ textContent }) => textContent)).toEqual(['Soups • 2', 'Red • 1'])
  expect(headings.map(heading => heading.querySelector('span')?.id)).toEqual([
    'section_title_0',
    'section_title_0-0',
  ])
  expect(shown()).toEqual(['Borscht'])
})

test('of many sections those far below are drawn once the user comes near them', async () => {
  const days = Array.from({ length: 300 }, (_, day) => `Day ${day}`)
  await render(
    <div data-testid="page" style={{ height: 600, overflow: 'auto' }}>
      {draw(
        {},
        days.map(day => section(day)),
        days.map(course => ({ id: `Soup of ${course}`, course })),
      )}
    </div>,
  )
  await expect.element(page.getByText('Soup of Day 0')).toBeInViewport()
  // Each day has one dish, so the number of paragraphs equals the number of sections whose tiles
  // are drawn: fewer than 100 of 300.
  await expect.poll(() => shown().length).toBeLessThan(100)
  const list = page.getByTestId('page').element()
  list.scrollTop = list.scrollHeight
  await expect.element(page.getByText('Soup of Day 299')).toBeInViewport()
})
