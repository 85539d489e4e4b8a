/*
 * Checks that two joined queries have an answer only once both do, and that a failure counts only
 * where no earlier answer can be shown.
 */
import { expect, test, vi } from 'vitest'
import { hasFailed, isAwaited, joinQueries } from './screenQuery'

const refetch = vi.fn()
const waiting = { isError: false, refetch }
const answered = { currentData: 'soup', isError: false, refetch }
/**
 * `isError` alone is no failure here: the earlier answer is still there.
 */
const outdated = { currentData: 'soup', isError: true, refetch }
const failed = { isError: true, refetch }

test.each([
  ['two answers', answered, outdated, ['soup', 'soup'], false],
  ['an answer whose refresh failed, and a wait', outdated, waiting, undefined, false],
  ['an answer and a failure', answered, failed, undefined, true],
])('%s', (_, first, second, currentData, isFailure) => {
  const joined = joinQueries(first, second)
  expect(joined.currentData).toEqual(currentData)
  expect(hasFailed(joined)).toBe(isFailure)
  expect(isAwaited(joined)).toBe(!currentData && !isFailure)
})

test('only what failed is asked for again', () => {
  // It needs a mock of its own, as `answered` and `failed` share one and its count couldn't tell
  // them apart.
  const other = { ...answered, refetch: vi.fn() }
  joinQueries(other, failed).refetch()
  expect(refetch).toHaveBeenCalledOnce()
  expect(other.refetch).not.toHaveBeenCalled()
})
