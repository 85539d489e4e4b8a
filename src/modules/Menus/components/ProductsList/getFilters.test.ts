/*
 * Checks the options that getFilters builds from a menu's moments and categories, and how the
 * selection of a moment resets the category.
 */
import { expect, test } from 'vitest'
import { selectOption } from '@/components/atoms/Filters/filterRules'
import { getFilters } from './getFilters'

test('moments and categories without a name leave no empty choice', () => {
  // An unnamed moment stays as "anytime", while an unnamed category is dropped.
  const [, moments, categories] = getFilters('2026-10-24', key => key, ['', 'lunch'], ['', 'Grill'])
  expect(moments?.options?.map(({ label }) => label)).toEqual(['anytime', 'lunch'])
  expect(categories?.options?.map(({ label }) => label)).toEqual(['All', 'Grill'])
})

test('another moment begins with all its categories, also after one that had a single category', () => {
  // One category leaves its filter without options, yet "all" has to replace Grill.
  const filters = getFilters('2026-10-24', key => key, ['lunch', 'dinner'], ['Grill'])
  const moment = filters.find(({ id }) => id === 'filter_moment')!
  const filtering = { filter_moment: { lunch: true }, filter_category: { Grill: true } }
  expect(selectOption(filters, moment, filtering, 'dinner', true)).toEqual({
    filter_moment: { dinner: true },
    filter_category: { all: true },
  })
})
