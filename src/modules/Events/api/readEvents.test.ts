/*
 * Pins down how raw event answers become the app's own events. The first test covers lists with
 * gaps, the second compares an event's sites with the current one, and the last two separate
 * refusals, which are results, from failures, which give undefined.
 */
import { expect, test } from 'vitest'
import { readEventDetails, readEvents } from './readEvents'

const SITE = 'riverside'

test('a list leaves out what nobody can open, and fills in what is missing', () => {
  const events = [
    { id: 'a', name: null, eventDates: null, preferences: null, images: null, reactions: null },
    null,
    { id: '', name: 'Without id' },
    { id: 'b', name: 'Fair', eventDates: ['2024-03-06', null, 'soon', '2024-03-06'], images: ['picture'] },
  ]
  // Of four entries two remain: null and the one with an empty id are dropped.
  const [bare, fair, ...others] = readEvents({ events })
  expect(others).toEqual([])
  expect(bare).toMatchObject({ name: '', eventDates: [], preferences: [], reactions: { total: 0 } })
  // Of four days one remains: null and "soon" can't be read, and the repeated day is merged.
  expect(fair).toMatchObject({ eventDates: ['2024-03-06'], imageId: 'picture' })
  expect(readEvents({})).toEqual([])
})

// Sites may come as objects or as bare ids. An event without sites doesn't count as one of another
// site.
test.each([
  ['no sites', [], false],
  ['this site', [{ id: 'mill' }, { id: SITE }], false],
  ['another site', [{ id: 'mill' }], true],
  ['this site by its id alone', ['mill', SITE], false],
  ['another site by its id alone', ['mill'], true],
])('an event of %s', async (_name, sites, onDifferentSite) => {
  expect(await readEventDetails({ id: 'a', sites }, undefined, SITE)).toMatchObject({
    eventDetails: { id: 'a' },
    onDifferentSite,
  })
})

const hidden = { error: { code: 'SITE_HIDDEN' } }

// A plain 403 gives true, while a code takes its place, even when it comes in an answer without an
// error.
test.each([
  ['400', undefined, { status: 400 }, { notFound: true, permissionDenied: false }],
  ['403', undefined, { status: 403 }, { notFound: false, permissionDenied: true }],
  ['403 with a code', undefined, { status: 403, data: hidden }, { permissionDenied: 'SITE_HIDDEN' }],
  ['a code', hidden, undefined, { notFound: false, permissionDenied: 'SITE_HIDDEN' }],
])('%s is an answer: there is no such event for this user', async (_name, answer, error, result) => {
  const details = await readEventDetails(answer, error, SITE)
  expect(details).toMatchObject(result)
  expect(details).not.toHaveProperty('eventDetails')
})

// A server error with the same code as above is still a failure, not a refusal.
test.each([
  ['404', { status: 404 }],
  ['500, whatever it says', { status: 500, data: hidden }],
  ['no connection', {}],
  ['an empty answer', undefined],
])('%s is none', async (_name, error) => expect(await readEventDetails(null, error, SITE)).toBeUndefined())
