/*
 * Checks that reading and keeping a filter selection never throws, whatever the browser's storage
 * does.
 */
import { expect, test, vi } from 'vitest'
import { cacheSelectedFilters, getDefaultFiltersFromCache } from './keptFiltering'

// In order: nothing kept, JSON that was cut off, and valid JSON that is not an object.
test.each([null, '{"filter_date":', 'null', '7'])('the kept text %j is no choice', kept => {
  vi.stubGlobal('localStorage', { getItem: () => kept })
  expect(getDefaultFiltersFromCache('menu')).toEqual({})
})

test('a full device does not stop the choice', () => {
  // Keeps expected error messages out of the test output.
  vi.spyOn(console, 'error').mockReturnValue()
  vi.stubGlobal('localStorage', {
    setItem: () => {
      throw new DOMException('Full', 'QuotaExceededError')
    },
  })
  expect(() => cacheSelectedFilters('menu', {})).not.toThrow()
})
