/*
 * Pins down the rules for selections: what counts as active, what a reset or a first display
 * selects, how a choice changes the state and which items pass. The cases build their definitions
 * with `filter`, which overrides parts of a common base, so that each one states only the settings
 * it is about.
 */
import { expect, test } from 'vitest'
import {
  completeSelection,
  countActiveFilters,
  getPassingItems,
  getResetSelection,
  selectOption,
} from './filterRules'
import type { FilterDefinition, FilteringState } from './types'

const options = [
  { value: 'all', label: 'All', default: true },
  ...['a', 'b'].map(value => ({ value, label: value })),
]
/**
 * The settings are spread last, so they win over the base. The base is always in the modal, where
 * filters are counted and reset.
 */
const filter = (settings: Partial<FilterDefinition> = {}): FilterDefinition => ({
  id: 'kind',
  position: 'ALWAYS_IN_MODAL',
  displayType: 'EXPANDED',
  options,
  // Lets no item through, so a test about passing items has to bring its own `apply`.
  apply: () => [],
  ...settings,
})
/**
 * The explicit `undefined` removes the base's options, as a spread also copies keys that hold
 * undefined.
 */
const range = filter({ displayType: 'RANGE', defaultValue: 50, options: undefined })

// The boolean is `isSmallScreen`, which matters only to a filter placed in the modal on mobile.
// The key 5 of a range becomes the string '5' and is compared as a number with the default of 50.
test.each<[string, FilterDefinition, FilteringState, boolean, number]>([
  ['each chosen option', filter(), { kind: { a: true, b: true } }, false, 2],
  ['no default option', filter(), { kind: { all: true } }, false, 0],
  ['no option that was switched off', filter(), { kind: { a: false } }, false, 0],
  [
    'no option that is not on offer',
    filter({ getApplicableOptions: () => [] }),
    { kind: { a: true } },
    false,
    0,
  ],
  ['nothing of a filter that asks for it', filter({ excludeCount: true }), { kind: { a: true } }, false, 0],
  ['nothing in the bar', filter({ position: undefined }), { kind: { a: true } }, true, 0],
  [
    'a filter that moves into the modal',
    filter({ position: 'MODAL_ON_MOBILE' }),
    { kind: { a: true } },
    true,
    1,
  ],
  [
    'not the same filter in the bar',
    filter({ position: 'MODAL_ON_MOBILE' }),
    { kind: { a: true } },
    false,
    0,
  ],
  ['a range away from its default', range, { kind: { 5: true } }, false, 1],
  ['no range at its default', range, { kind: { 50: true } }, false, 0],
  ['no untouched range', range, {}, false, 0],
])('the filter button counts %s', (_, definition, filtering, isSmallScreen, count) => {
  expect(countActiveFilters([definition], filtering, isSmallScreen)).toBe(count)
})

// `options.slice(1)` drops `all`, the only default option. What is left shows a reset without a
// default: an empty selection, or the first option `a` with `preventUnselect`.
test.each<[string, FilterDefinition, FilteringState]>([
  ['the default option', filter(), { kind: { all: true } }],
  ['nothing without a default', filter({ options: options.slice(1) }), { kind: {} }],
  [
    'the first option where one must stay',
    filter({ options: options.slice(1), preventUnselect: true }),
    { kind: { a: true } },
  ],
  ['the default value of a range', range, { kind: { 50: true } }],
  ['no part of the bar', filter({ position: undefined }), {}],
])('a reset selects %s', (_, definition, selection) => {
  expect(getResetSelection([definition], false)).toEqual(selection)
})

// The columns are the current selection, the list's `initialFiltering` and the expected result.
test.each<[string, FilteringState, FilteringState | undefined, FilteringState]>([
  ['starts with the default options', {}, undefined, { kind: { all: true } }],
  ['starts with what the list gives instead', {}, { kind: { b: true } }, { kind: { b: true } }],
  ['keeps what the user chose', { kind: { a: true } }, { kind: { b: true } }, { kind: { a: true } }],
  ['fills an empty selection again', { kind: {} }, undefined, { kind: { all: true } }],
])('a list %s', (_, current, initialFiltering, selection) => {
  expect(completeSelection({ filters: [filter()], initialFiltering }, current)).toEqual(selection)
})

test('rebuilt filters change nothing about a complete selection, not even its identity', () => {
  const selection = completeSelection({ filters: [filter(), range] }, {})
  // `toBe` compares identity, so even an equal copy would fail here.
  expect(completeSelection({ filters: [filter(), range] }, selection)).toBe(selection)
})

test.each<[string, FilterDefinition, FilteringState]>([
  ['replaces the last choice', filter(), { kind: { b: true } }],
  ['joins the others', filter({ multiple: true }), { kind: { a: true, b: true } }],
])('a choice %s', (_, definition, selection) => {
  // The selection starts with `a`, so the result shows whether choosing `b` drops or keeps it.
  expect(selectOption([definition], definition, { kind: { a: true } }, 'b', true)).toEqual(selection)
})

test('another meal moment starts over with all categories', () => {
  const moment = filter({ id: 'filter_moment' })
  const filters = [moment, filter({ id: 'filter_category' })]
  const filtering = { filter_moment: { lunch: true }, filter_category: { soups: true } }
  // Only the moment is chosen here; `soups` gives way to `all` because a category filter is in the
  // list too.
  expect(selectOption(filters, moment, filtering, 'dinner', true)).toEqual({
    filter_moment: { dinner: true },
    filter_category: { all: true },
  })
})

test('items pass when every filter lets them through, and keep their order', () => {
  const items = ['1', '2', '3', '4'].map(id => ({ id }))
  const applied: string[][] = []
  const passing = (ids: string[]) =>
    filter({
      // Records what it receives, to show that the switched-off `b` never arrives.
      apply: selected => {
        applied.push(selected)
        return ids
      },
    })
  const filters = [passing(['4', '2', '1']), passing(['3', '4', '2'])]
  // Both lists contain 4 and 2, in that order, but the result follows `items` and puts 2 first. 1
  // and 3 are each missing from one list.
  expect(getPassingItems(items, filters, { kind: { a: true, b: false } })).toEqual([{ id: '2' }, { id: '4' }])
  expect(applied).toEqual([['a'], ['a']])
})
