/*
 * Checks which dishes `chooseMeals` returns for a selection of moment and category, including
 * selections that the menu can't fulfil.
 */
import { expect, test } from 'vitest'
import type { FilteringState } from '@/components/atoms/Filters/types'
import { chooseMeals } from './meals'

/**
 * The two pizzas spell their category differently on purpose. 'PIZZA' is offered because one dish
 * has exactly that spelling, and comparing without case then finds both.
 */
const menu: Record<string, { name: string; category: string }[]> = {
  lunch: [
    { name: 'Pizza Rossa', category: 'Pizza' },
    { name: 'Pizza Bianca', category: 'PIZZA' },
    { name: 'Broth', category: 'Soups' },
  ],
  dinner: [{ name: 'Steak', category: 'Grill' }],
}

test.each<[string, FilteringState, string[]]>([
  ['no choice', {}, ['Pizza Rossa', 'Pizza Bianca', 'Broth']],
  ['a moment', { filter_moment: { dinner: true } }, ['Steak']],
  [
    'a category, however it is written',
    { filter_category: { PIZZA: true } },
    ['Pizza Rossa', 'Pizza Bianca'],
  ],
  [
    'what is no longer offered',
    { filter_moment: { breakfast: true }, filter_category: { Grill: true } },
    ['Pizza Rossa', 'Pizza Bianca', 'Broth'],
  ],
])('a menu shows its part for %s', (_, choice, names) => {
  // In the last case 'breakfast' is not a moment, so the first one, lunch, applies. 'Grill' exists
  // only at dinner, so the category falls back to all and the whole lunch is returned.
  const { items } = chooseMeals(choice, ['lunch', 'dinner'], moment => menu[moment] ?? [])
  expect(items.map(({ name }) => name)).toEqual(names)
})
