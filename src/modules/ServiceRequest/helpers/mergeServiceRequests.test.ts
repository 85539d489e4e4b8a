/*
 * Checks how requests stored on the device are merged with the server's list: which count as the
 * same, which stay on top and which are deleted from storage. The clock is fixed and the storage
 * emptied before each test, so ages can be given in exact seconds.
 */
import '@/api/testing/device'
import { beforeEach, describe, expect, test, vi } from 'vitest'
import {
  clearLocalServiceRequest,
  getLocalServiceRequest,
  saveLocalServiceRequest,
} from '@/services/localServiceRequests'
import type { ServiceRequestItem } from '../types/serviceRequest'
import { mergeServiceRequests } from './mergeServiceRequests'

const NOW = Date.parse('2026-03-02T10:00:00Z')
/**
 * Counts from the fixed time: `at(-100)` is 09:58:20.
 */
const at = (seconds: number) => new Date(NOW + seconds * 1000).toISOString()

const request = (id: string, createdOn: string, details: Partial<ServiceRequestItem> = {}) =>
  ({ id, title: 'Lamp', createdOn, correlationId: '', ...details }) as ServiceRequestItem

const idsOf = (requests: { id: string }[]) => requests.map(({ id }) => id)

beforeEach(() => {
  vi.setSystemTime(NOW)
  clearLocalServiceRequest()
})

describe('a request sent from this device', () => {
  const sent = { correlationId: 'c-1' }
  // The local request is made at -100, so one listed at 499 is 599 s younger and matches, while
  // 500 gives 600 s, which is no longer below the limit. At -100 the difference is 0, which
  // doesn't count as later. In the last case the time fits but the title differs, and two empty
  // correlation ids must not match.
  test.each([
    ['is listed under its correlation id', sent, request('S', at(-5000), { title: 'Other', ...sent }), false],
    ['is listed under its title 599 s later', {}, request('S', at(499)), false],
    ['is another than one of the same title 600 s later', {}, request('S', at(500)), true],
    ['is another than one of the same title and second', {}, request('S', at(-100)), true],
    [
      'is another than one that has no correlation id either',
      {},
      request('S', at(0), { title: 'Tap' }),
      true,
    ],
  ])('%s', (_, details, listed, isWaiting) => {
    saveLocalServiceRequest(request('LOCAL-1', at(-100), details))
    expect(idsOf(mergeServiceRequests([listed]))).toEqual(isWaiting ? ['LOCAL-1', 'S'] : ['S'])
    expect(idsOf(getLocalServiceRequest())).toEqual(isWaiting ? ['LOCAL-1'] : [])
  })

  // An age of 600 s is not yet over the limit. At 601 s a request without a correlation id is
  // deleted from storage but still returned this once; one with an id stays stored.
  test.each([
    [600, '', 1],
    [601, '', 0],
    [601, 'c-1', 1],
  ])('unlisted after %i s with the id "%s" is listed, and %i stay stored', (age, correlationId, kept) => {
    saveLocalServiceRequest(request('LOCAL-1', at(-age), { correlationId }))
    expect(idsOf(mergeServiceRequests([]))).toEqual(['LOCAL-1'])
    expect(getLocalServiceRequest()).toHaveLength(kept)
  })
})

// Broken JSON, null and an object that is no array must all leave the server's list as it is.
test.each(['{"half', 'null', '{}'])('the stored text %s counts as no requests', text => {
  localStorage.setItem('local_service_requests', text)
  expect(idsOf(mergeServiceRequests([request('S', at(0))]))).toEqual(['S'])
})
