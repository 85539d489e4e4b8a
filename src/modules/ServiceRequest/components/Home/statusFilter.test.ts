/*
 * Checks which requests each choice of the status filter lists, including choices that leave out
 * some statuses.
 */
import { expect, test } from 'vitest'
import type { ServiceRequestItem } from '../../types/serviceRequest'
import { createStatusFilter } from './statusFilter'

/**
 * Each id repeats the status, which keeps the expected lists readable; the missing status becomes
 * the id "undefined".
 */
const requests = ['In Progress', 'local', 'ON HOLD', 'Cancelled', 'Sent', undefined].map(
  currentStatus => ({ id: String(currentStatus), currentStatus }) as ServiceRequestItem,
)

// "Sent" and the missing status belong to none of the three groups, so they appear only with "all"
// or without a choice.
test.each([
  [[], requests.map(({ id }) => id)],
  [['all'], requests.map(({ id }) => id)],
  [['open'], ['In Progress']],
  [['pending'], ['local', 'ON HOLD']],
  [['closed'], ['Cancelled']],
])('the choice %j lists %j', (chosen, ids) => {
  expect(createStatusFilter(requests, key => key).apply?.(chosen)).toEqual(ids)
})
