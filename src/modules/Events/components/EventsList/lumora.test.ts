/*
 * Checks grouping by day and the filters' `apply` with the settings of the app named Lumora.
 */
import { expect, test, vi } from 'vitest'
import type { Event } from '../../types/event'
import { getFilters } from './getFilters'
import { groupByDay } from './listedDays'

// `vi.hoisted` runs this before the imports, so modules that read `APP_NAME` while loading see the
// stub.
vi.hoisted(() => vi.stubEnv('APP_NAME', 'Lumora'))

const today = '2024-02-29'

const event = (id: string, eventDates: string[], ...preferences: string[]) =>
  ({ id, eventDates, preferences: preferences.map(id => ({ id, name: id })) }) as Event

test('a coming event stands under no past day, nor a past one under today', () => {
  // Event a spans yesterday, today and tomorrow, so it belongs to both directions; b has today
  // alone.
  const events = [event('a', ['2024-02-28', '2024-02-29', '2024-03-01']), event('b', ['2024-02-29'])]
  const read = (future: boolean) =>
    groupByDay(events, future, today, 'en-GB').map(({ title, filter }) => [title, filter(events).length])
  expect(read(true)).toEqual([
    ['Thu, 29/02/2024', 2],
    ['Fri, 01/03/2024', 1],
    ['', 0],
  ])
  expect(read(false)).toEqual([
    ['Wed, 28/02/2024', 1],
    ['', 0],
  ])
  // The date filter agrees with the sections: b is missing from the past.
  const [date] = getFilters({ events, future: false, preferences: [], today, label: key => key })
  expect(date?.apply?.(['past'])).toEqual(['a'])
})

test('an event for any of the chosen people is listed', () => {
  const events = [event('a', [], 'sport'), event('b', [], 'food', 'health'), event('c', [])]
  const input = { events, future: true, today, label: (key: string) => key }
  // The second filter is the one for preferences, as no interest filter precedes it here.
  const [, filter] = getFilters({ ...input, preferences: [{ id: 'sport', name: 'Sport' }] })
  expect(filter?.apply?.(['sport', 'health'])).toEqual(['a', 'b'])
  expect(filter?.apply?.([])).toEqual(['a', 'b', 'c'])
  expect(getFilters({ ...input, preferences: [] })).toHaveLength(1)
})
