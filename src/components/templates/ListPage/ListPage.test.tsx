/*
 * Runs the list page in a real browser and checks filters, search, empty states and the layout of
 * the side column. The filter tests go through `Menu`, which renders three dishes with the filters
 * it is given and renders again after each commit. What counts as the result is the text of the
 * tiles, the name of the filter button and the pressed state of the options. The window size
 * decides whether some filters are in the bar or in the modal, so it is reset before each test.
 */
import { useState } from 'react'
import { beforeEach, expect, test, vi } from 'vitest'
import { page, userEvent } from 'vitest/browser'
import { Button } from '@/components/atoms/Button/Button'
import type { FilterDefinition, FilteringState } from '@/components/atoms/Filters/types'
import { Tile } from '@/components/molecules/Tile/Tile'
import { renderInApp } from '@/components/testing/renderInApp'
import { ActionsBar } from '../ActionsBar/ActionsBar'
import { Column } from '../Column/Column'
import { ListPage } from './ListPage'

/**
 * Soup is vegan, Salad is vegan and cold, and Steak has no tags. Each combination of choices used
 * below therefore gives a different list: vegan gives two dishes, vegan with cold gives one.
 */
const items = ['Soup', 'Salad', 'Steak'].map((title, index) => ({
  id: title,
  title,
  tags: [['vegan'], ['vegan', 'cold'], []][index]!,
}))
/**
 * An item must have all selected tags, and 'all' is met by any item. An empty selection lets
 * everything pass, because `every` is true for an empty array.
 */
const byTag = (selected: string[]) =>
  items.filter(({ tags }) => selected.every(tag => tag === 'all' || tags.includes(tag))).map(({ id }) => id)

const diet = (settings?: Partial<FilterDefinition>): FilterDefinition => ({
  id: 'diet',
  name: 'Diet',
  displayType: 'TAB',
  options: [
    { value: 'all', label: 'all', default: true },
    { value: 'vegan', label: 'vegan' },
  ],
  apply: byTag,
  ...settings,
})
const temperature: FilterDefinition = {
  id: 'temperature',
  name: 'Temperature',
  displayType: 'TAB',
  position: 'ALWAYS_IN_MODAL',
  options: [{ value: 'cold', label: 'cold' }],
  apply: byTag,
}

/**
 * Reads the tiles at once, without waiting. Use it after an awaited step, or inside `expect.poll`
 * if the list may still change.
 */
const tiles = () =>
  page
    .getByTestId('tile')
    .elements()
    .map(tile => tile.textContent)
/**
 * The pattern leaves out the number, so the button is found whatever it counts.
 */
const filterButton = page.getByRole('button', { name: /active filters$/ })
const option = (name: string) => page.getByRole('button', { name, exact: true })
const confirm = page.getByRole('button', { name: /Confirm Filters/ })
const reset = page.getByRole('button', { name: /Reset Filters/ })

interface MenuProps {
  filters?: FilterDefinition[]
  onFiltering?: (filtering: FilteringState) => void
}

/** Creates new filter objects at every render, as many pages do. */
function Menu({ filters, onFiltering }: MenuProps) {
  // The value is never read. Setting it makes this component render again after a commit, which
  // gives the page new filter objects and shows that the selection survives them.
  const [, setFiltering] = useState<FilteringState>()
  return (
    <ListPage
      title="Menu"
      items={items}
      itemRenderer={({ title }) => <Tile title={title} />}
      search={{ searchableKeys: ['title'] }}
      filter={
        filters && {
          filters: filters.map(filter => ({ ...filter })),
          handleFilteringChange: filtering => {
            setFiltering(filtering)
            onFiltering?.(filtering)
          },
        }
      }
    />
  )
}

beforeEach(() => page.viewport(1200, 800))

test('a choice in the bar counts at once and adds to the search', async () => {
  await renderInApp(<Menu filters={[diet()]} />)
  await option('vegan').click()
  expect(tiles()).toEqual(['Soup', 'Salad'])
  // Without a `position` the filter is in the bar, so there is nothing for the modal and no button
  // to open it.
  expect(filterButton.elements()).toHaveLength(0)

  await page.getByRole('searchbox').fill('sa')
  await expect.poll(tiles).toEqual(['Salad'])
})

test('choices in the modal wait for the confirmation, and the badge counts them', async () => {
  await renderInApp(<Menu filters={[diet(), temperature]} />)
  await option('vegan').click()
  await filterButton.click()
  await option('cold').click()
  // Still both vegan dishes: 'cold' is chosen in the modal but not yet committed.
  expect(tiles()).toEqual(['Soup', 'Salad'])

  await confirm.click()
  // The badge says 1 although two choices are active, since 'vegan' was made in the bar and only
  // filters in the modal count.
  await expect.element(filterButton).toHaveAccessibleName(/1 active filters$/)
  expect(tiles()).toEqual(['Salad'])
  await expect.element(option('vegan')).toHaveAttribute('aria-pressed', 'true')
})

test('closing the modal drops what was not confirmed', async () => {
  await renderInApp(<Menu filters={[temperature]} />)
  await filterButton.click()
  await option('cold').click()
  await userEvent.keyboard('{Escape}')
  await expect.element(confirm).not.toBeInTheDocument()
  expect(tiles()).toHaveLength(3)

  await filterButton.click()
  // The modal must start from the committed selection when it opens again, and not from the choice
  // that was dropped.
  await expect.element(option('cold')).toHaveAttribute('aria-pressed', 'false')
})

test('a reset commits the filters of the modal alone, and the bar falls back to its defaults', async () => {
  const onFiltering = vi.fn()
  await renderInApp(<Menu filters={[diet(), temperature]} onFiltering={onFiltering} />)
  await filterButton.click()
  await option('cold').click()
  await confirm.click()
  await filterButton.click()
  await reset.click()
  // The committed selection has no entry for 'diet' at all. The default 'all' is filled in
  // afterwards, which the pressed state below proves.
  expect(onFiltering).toHaveBeenLastCalledWith({ temperature: {} })
  expect(tiles()).toHaveLength(3)

  await userEvent.keyboard('{Escape}')
  await expect.element(option('all')).toHaveAttribute('aria-pressed', 'true')
  await expect.element(filterButton).toHaveAccessibleName(/0 active filters$/)
})

test('a filter for small screens moves between the bar and the modal', async () => {
  await renderInApp(<Menu filters={[diet({ position: 'MODAL_ON_MOBILE' })]} />)
  await expect.element(option('vegan')).toBeVisible()
  expect(filterButton.elements()).toHaveLength(0)

  // The limit for small screens lies somewhere between the two widths, 900 and 1200. The option is
  // then gone from the page, as the modal that holds it is closed.
  await page.viewport(900, 800)
  await expect.element(filterButton).toBeVisible()
  expect(option('vegan').elements()).toHaveLength(0)
})

test('turning a tablet with the open modal drops what was not confirmed', async () => {
  await page.viewport(900, 1200)
  // This one stays in the bar at both widths, so that there is something to click after the turn.
  const other = diet({ id: 'other', position: undefined })
  await renderInApp(<Menu filters={[diet({ position: 'MODAL_ON_MOBILE' }), other]} />)
  await filterButton.click()
  // Both filters have an option 'vegan', so the search is limited to the dialog.
  await page.getByRole('dialog').getByRole('button', { name: 'vegan' }).click()
  await page.viewport(1200, 900)
  await expect.element(page.getByRole('dialog')).not.toBeInTheDocument()
  // Both filters are in the bar now, and the last 'all' belongs to `other`. Clicking it commits a
  // selection; had the unconfirmed 'vegan' been kept, Steak would disappear.
  await option('all').last().click()
  expect(tiles()).toHaveLength(3)

  await page.viewport(900, 1200)
  await expect.element(filterButton).toBeVisible()
  // Turning back must not open the modal again, so its state has to be closed and not just hidden
  // by the wide layout.
  expect(page.getByRole('dialog').elements()).toHaveLength(0)
})

test.each([
  ['says that nothing was found', false, 'Nothing cooked today'],
  ['admits that loading failed', true, 'Something went wrong, data not loaded'],
])('an empty list %s', async (_, errorWithFetchingData, text) => {
  await renderInApp(
    <ListPage
      items={[]}
      noResults={{ title: 'Nothing cooked today' }}
      errorWithFetchingData={errorWithFetchingData}
    />,
  )
  await expect.element(page.getByRole('heading', { name: text })).toBeVisible()
  // The page passes neither `search` nor `filter`, so the bar is left out.
  expect(page.getByRole('searchbox').elements()).toHaveLength(0)
})

/**
 * Both forms must give the same page: loose buttons get a bar around them, and a ready bar is used
 * as it is.
 */
const actionsOf = {
  'plain buttons': <Button>Order</Button>,
  'buttons in a bar of their own': (
    <ActionsBar>
      <Button>Order</Button>
    </ActionsBar>
  ),
}

test.each(Object.entries(actionsOf))('%s are below the illustration beside the list', async (_, actions) => {
  await renderInApp(<ListPage items={items} illustration={<img alt="A cook" />} actions={actions} />)
  // The role of an `aside` element. The actions are expected inside it, although the page passes
  // them as a sibling of the columns.
  const side = page.getByRole('complementary')
  await expect.element(side.getByRole('img', { name: 'A cook' })).toBeInTheDocument()
  await expect.element(side.getByTestId('actions-bar')).toHaveTextContent('Order')
})

test.each([true, false])('the side column comes first: %s', async asideFirst => {
  const { container } = await renderInApp(
    <ListPage
      items={items}
      itemRenderer={({ title }) => title}
      aside={<Column.Side>Opening hours</Column.Side>}
      asideFirst={asideFirst}
    />,
  )
  // `querySelectorAll` returns elements in document order, whatever the order of the selectors.
  // This checks the order in the markup, which styles can't change.
  const [first] = container.querySelectorAll('main section > section, main section > aside')
  expect(first?.tagName).toBe(asideFirst ? 'ASIDE' : 'SECTION')
})
