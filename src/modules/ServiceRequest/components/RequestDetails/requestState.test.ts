/*
 * Pins down how a request's status determines its timeline and its available action. Both
 * functions get requests from the same factory, in which a case overrides only the fields it is
 * about.
 */
import { describe, expect, test } from 'vitest'
import type { ServiceRequestItem } from '../../types/serviceRequest'
import { generateTimeline } from './generateTimeline'
import { getRequestAction } from './getRequestAction'

/**
 * Differs from MODIFIED, so that a step with the wrong one of the two dates fails.
 */
const CREATED = '2026-03-02T08:00:00Z'
const MODIFIED = '2026-03-03T09:30:00Z'

/**
 * Has no status by default, which is what the case with empty fields relies on.
 */
const request = (fields: Partial<ServiceRequestItem>): ServiceRequestItem => ({
  id: 'd1f0',
  referenceNumber: 'SR-1',
  title: 'Lamp',
  displayTitle: 'Lamp',
  createdOn: CREATED,
  modifiedOn: MODIFIED,
  ...fields,
})

describe('the timeline', () => {
  // The timeline matches the status exactly, so 'in progress' in lower case reaches no step.
  test.each([
    ['Sent', 1, CREATED],
    ['Received', 2, CREATED],
    ['In Progress', 3, MODIFIED],
    ['Completed', 4, MODIFIED],
    ['in progress', 0, undefined],
    ['Cancelled', 0, undefined],
    [undefined, 0, undefined],
  ])('of a request that is "%s" has %i steps behind it', (currentStatus, processed, date) => {
    const steps = generateTimeline(request({ currentStatus }))
    // With 2 steps processed, the indexes 0 and 1 are true and 2 and 3 are false.
    expect(steps.map(({ isProcessed }) => isProcessed)).toEqual([0, 1, 2, 3].map(index => index < processed))
    // At most one step has a date.
    expect(steps.map(step => step.date).filter(Boolean)).toEqual(date ? [date] : [])
    // With 0 steps the index is -1, which gives undefined, just like the expected date.
    expect(steps[processed - 1]?.date).toBe(date)
  })
})

/**
 * Passed explicitly, so the cases don't depend on the build's configuration.
 */
const all = { timeline: false, conversation: true, updateUs: true, feedback: true }
const none = { timeline: true, conversation: false, updateUs: false, feedback: false }

// Sent feedback is reported even with the feedback section off, as the last case shows. A local
// request gets no action although updates are on.
test.each([
  [{ currentStatus: 'In progress' }, all, 'updateUs'],
  [{ currentStatus: 'Received' }, all, 'updateUs'],
  [{}, all, 'updateUs'],
  [{ currentStatus: 'In Progress' }, none, undefined],
  [{ currentStatus: 'local', id: 'LOCAL-1' }, all, undefined],
  [{ currentStatus: 'Cancelled' }, all, 'feedback'],
  [{ currentStatus: 'COMPLETED' }, none, undefined],
  [{ currentStatus: 'Completed', isFeedbackSubmitted: true }, all, 'feedbackSent'],
  [{ currentStatus: 'Completed', isFeedbackSubmitted: true }, none, 'feedbackSent'],
])('for %o its user can choose %o: %s', (fields, sections, action) => {
  expect(getRequestAction(request(fields), sections)).toBe(action)
})
