/*
 * Checks what a user's choice takes over from a new selection when the day or the moment changes.
 */
import { expect, test } from 'vitest'
import { changeChoice } from './changeChoice'

const select = (day: string, moment: string, category: string) => ({
  filter_date: { [day]: true },
  filter_moment: { [moment]: true },
  filter_category: { [category]: true },
})

test('another day keeps the chosen category, another moment begins with all of them', () => {
  const choice = { filter_category: { Pizza: true } }
  // Tomorrow's lunch has no pizza.
  const shown = select('2026-10-24', 'lunch', 'Pizza')
  const nextDay = changeChoice(choice, shown, select('2026-10-25', 'lunch', 'Pizza'))
  expect(nextDay).toEqual({ filter_date: { '2026-10-25': true }, ...choice })

  // The category is "all" before and after, so it gets into the choice through the changed moment,
  // in place of Pizza.
  const dinner = select('2026-10-25', 'dinner', 'all')
  expect(changeChoice(nextDay, select('2026-10-25', 'lunch', 'all'), dinner)).toEqual(dinner)
})
