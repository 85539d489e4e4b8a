/*
 * Renders the filter inside the app's setup and works its controls as a user would, one display
 * type after another. Two shared mocks stand for the caller, one for ordinary values and one for
 * calendar days. The tests then check what is reported, when a filter is left out, and how the
 * strip of options scrolls.
 */
import type { ComponentProps } from 'react'
import { beforeEach, expect, test, vi } from 'vitest'
import { page, userEvent } from 'vitest/browser'
import { renderInApp } from '@/components/testing/renderInApp'
import { useLabel } from '@/helpers/hooks/useLabel'
import { Filter } from './Filter'
import type { FilterDefinition, FilteringState } from './types'

const handleChange = vi.fn()
const handleCalendarChange = vi.fn()
const options = ['one', 'two'].map(value => ({ value, label: value }))

/**
 * Hooks can run only in a component, so this one fetches the label function within the app's
 * setup.
 */
function LabelledFilter(props: Omit<ComponentProps<typeof Filter>, 'label'>) {
  return <Filter {...props} label={useLabel()} />
}

/**
 * Settings are spread last and so override the defaults, even with undefined: the range case
 * removes its options that way.
 */
const show = (
  settings: Partial<FilterDefinition>,
  filtering: FilteringState = {},
  isCalendarHandled = true,
) =>
  renderInApp(
    <LabelledFilter
      filter={{ id: 'kind', name: 'Kind', options, apply: () => [], ...settings }}
      filtering={filtering}
      handleChange={handleChange}
      handleCalendarChange={isCalendarHandled ? handleCalendarChange : undefined}
      data-testid="list"
    />,
  )

// The mocks are shared, so their calls are cleared for the exactly-once checks. The window size is
// set again because one test narrows it.
beforeEach(async () => {
  vi.resetAllMocks()
  await page.viewport(1200, 800)
})

const press = (role: 'button' | 'checkbox' | 'option', name: string) =>
  page.getByRole(role, { name, exact: true }).click()

// Each row holds a name, the settings, the action, and the value and state expected from it.
test.each<[string, Partial<FilterDefinition>, () => Promise<unknown>, [string, boolean?]]>([
  ['a strip', { displayType: 'EXPANDED' }, () => press('button', 'two'), ['two', true]],
  [
    'a chosen tab among several',
    { displayType: 'TAB', multiple: true },
    () => press('button', 'one'),
    ['one', false],
  ],
  ['a checkbox', { displayType: 'CHECKBOX_SINGLE' }, () => press('checkbox', 'Kind'), ['one', false]],
  [
    'a group of checkboxes',
    { displayType: 'CHECKBOX_GROUP', options: options.map(option => ({ ...option, group: 'Numbers' })) },
    () => press('checkbox', 'two'),
    ['two', true],
  ],
  [
    'cards',
    { displayType: 'MULTIPLE_SELECT', isMultipleSelect: true },
    () => page.getByRole('button', { name: /^two/ }).click(),
    ['two', true],
  ],
  [
    'a range',
    { displayType: 'RANGE', min: 0, max: 10, defaultValue: 5, options: undefined },
    async () => {
      // Focus without a click leaves the value at its default of 5, so one arrow key gives 6.
      page.getByRole('slider', { name: 'Kind' }).element().focus()
      await userEvent.keyboard('{ArrowRight}')
    },
    ['6'],
  ],
  [
    'a dropdown',
    { displayType: 'DROPDOWN' },
    async () => {
      await page.getByRole('button').click()
      await press('option', 'two')
    },
    ['two'],
  ],
  [
    'a plain select',
    {},
    async () => {
      await page.getByRole('button').click()
      await press('option', 'two')
    },
    ['two'],
  ],
])('%s tells what was chosen', async (_, settings, choose, [value, isSelected]) => {
  // With 'one' already chosen, pressing 'two' selects and pressing 'one' deselects. The range
  // starts without a selection, so that its default applies.
  await show(settings, settings.displayType === 'RANGE' ? {} : { kind: { one: true } })
  await choose()
  // Rows with only a value leave `isSelected` undefined, which is what the range, dropdown and
  // select report.
  expect(handleChange).toHaveBeenCalledExactlyOnceWith('kind', value, isSelected)
})

test('the caption of a range follows the selection shown', async () => {
  const range: Partial<FilterDefinition> = {
    displayType: 'RANGE',
    name: 'Distance',
    defaultValue: 50,
    unit: 'km',
  }
  const screen = await show(range)
  await expect.element(page.getByText('Distance: 50 km')).toBeVisible()
  // Removes the first range, so that the second caption comes from a fresh render.
  await screen.unmount()
  // The selected 5 wins over the default of 50.
  await show(range, { kind: { 5: true } })
  await expect.element(page.getByText('Distance: 5 km')).toBeVisible()
})

test.each<[string, Partial<FilterDefinition>, boolean]>([
  ['without options', { displayType: 'EXPANDED', options: [] }, true],
  ['whose options do not apply', { displayType: 'TAB', getApplicableOptions: () => [] }, true],
  ['with days that nobody handles', { displayType: 'CALENDAR' }, false],
])('a filter %s is not drawn', async (_, settings, isCalendarHandled) => {
  // The empty entry for the filter matters to the calendar row: it meets the other condition for
  // showing a calendar, so only the absent handler can hide it.
  await show(settings, { kind: {} }, isCalendarHandled)
  expect(page.getByTestId('list-filter-wrapper-filter-container').elements()).toHaveLength(0)
})

test('options without a group are not on offer, and each group closes for itself', async () => {
  // Gives options 0 and 1 a group each and leaves option 2 without one, hence two checkboxes
  // below.
  const grouped = ['Numbers', 'Letters', undefined].map((group, index) => ({
    value: String(index),
    label: `option ${index}`,
    group,
  }))
  await show({ displayType: 'CHECKBOX_GROUP', options: grouped })
  expect(page.getByRole('checkbox').elements()).toHaveLength(2)
  // Sections start open, so this press closes one. The other must stay as it is.
  await press('button', 'Numbers')
  await expect.element(page.getByRole('checkbox', { name: 'option 0' })).not.toBeInTheDocument()
  await expect.element(page.getByRole('checkbox', { name: 'option 1' })).toBeVisible()
})

test('a day from the calendar shows on its button, and a new one is told as a day', async () => {
  await show({ displayType: 'CALENDAR' }, { kind: { '2024-03-05': true } })
  const calendarButton = page.getByTestId('list-filter-option-expanded-calendar')
  // The format is that of `en-US`, the default language of the filter.
  await expect.element(calendarButton).toHaveTextContent('Tue, 03/05/2024')
  await calendarButton.click()
  // The calendar opens at the chosen day, so March is already in view.
  await page.getByRole('button', { name: /March 7/ }).click()
  // Days go to their own handler, without a selected state.
  expect(handleCalendarChange).toHaveBeenCalledExactlyOnceWith('kind', '2024-03-07')
  await expect.element(page.getByRole('dialog')).not.toBeInTheDocument()
})

test('arrows show only towards hidden options, and not in narrow windows', async () => {
  // Enough options to overflow a window 1200 pixels wide.
  const many = Array.from({ length: 30 }, (_, index) => ({ value: String(index), label: `option ${index}` }))
  await show({ displayType: 'EXPANDED', options: many })
  const left = page.getByRole('button', { name: 'Scroll categories to the left' })
  const right = page.getByRole('button', { name: 'Scroll categories to the right' })
  await expect.element(right).toBeVisible()
  // At the start of the line nothing is hidden to the left, so that arrow appears only after
  // scrolling right.
  expect(left.elements()).toHaveLength(0)
  await right.click()
  await expect.element(left).toBeVisible()

  // The options still overflow here, so it is the narrow window that removes the arrow.
  await page.viewport(700, 800)
  await expect.element(right).not.toBeInTheDocument()
})

test('as an index of sections the strip scrolls to them and selects nothing', async () => {
  const sectionRefs = { current: [] as (HTMLElement | null)[] }
  const sections = ['One', 'Two'].map((title, index) => (
    <h2
      key={title}
      ref={heading => {
        // Stores each heading at the index of its option, the order the strip relies on.
        sectionRefs.current[index] = heading
      }}
      style={{ marginBottom: 2000 }}
    >
      {title}
    </h2>
  ))
  // This element does the scrolling. The margin of 2000 pixels under the first heading puts the
  // second far below the visible 500.
  await renderInApp(
    <div data-testid="page" style={{ height: 500, overflow: 'auto' }}>
      <LabelledFilter
        filter={{
          id: 'kind',
          displayType: 'EXPANDED',
          options: [{ value: 'all', label: 'all', default: true }, ...options],
          apply: () => [],
        }}
        filtering={{}}
        handleChange={handleChange}
        sectionRefs={sectionRefs}
      />
      {sections}
    </div>,
  )
  // The default option is dropped from an index, which makes 'two' the second option and ties it
  // to the second heading.
  expect(page.getByRole('button', { name: 'all' }).elements()).toHaveLength(0)
  await press('button', 'two')
  await expect.element(page.getByRole('button', { name: 'two' })).toHaveAttribute('aria-pressed', 'true')
  // Polls because scrolling may take a while after the press.
  await expect.poll(() => page.getByTestId('page').element().scrollTop).toBeGreaterThan(1900)
  expect(handleChange).not.toHaveBeenCalled()
})
