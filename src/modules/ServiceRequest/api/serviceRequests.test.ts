/*
 * Runs the endpoints for service requests and their locations against a test gateway with a store
 * of its own for each test. The setup resets the gateway, clears the requests kept on the device,
 * creates the store and then signs in. A typical test lays a fault on a call with `addFault`,
 * starts the call, and compares what the cache shows before and after the answer. Some tests also
 * look at local storage or at the body that the gateway received.
 */
import '@/api/testing/device'
import { addFault, callsOf, resetGateway } from '@/api/testing/gateway'
import { signIn } from '@/api/testing/signIn'
import { afterEach, beforeEach, expect, test, vi } from 'vitest'
import type { ErrorPageOption } from '@/api/errorPageOption'
import { clearLocalServiceRequest, getLocalServiceRequest } from '@/services/localServiceRequests'
import { createAppStore } from '@/store/createAppStore'
import { PEOPLE } from '../../../../gateway/data/accounts.ts'
import { RIVERSIDE } from '../../../../gateway/data/sites.ts'
import { serviceRequestApi } from './serviceRequestApi'
import { serviceRequestTolvApi } from './serviceRequestTolvApi'

const { getServiceRequests, getServiceRequest, createServiceRequest } = serviceRequestApi.endpoints
const { getLocations, serviceRequestComment } = serviceRequestTolvApi.endpoints
const CREATE = 'POST /v1/servicerequests'
/**
 * Two sets of arguments for the same list query; the tests expect a new request to show up under
 * both.
 */
const LISTS: ErrorPageOption[] = [{}, { useErrorBoundary: false }]
const emailId = PEOPLE.employee.email

let store: ReturnType<typeof createAppStore>

beforeEach(async () => {
  resetGateway()
  clearLocalServiceRequest()
  store = createAppStore()
  await signIn()
})
afterEach(() => void vi.restoreAllMocks())

/**
 * `forceRefetch` asks the gateway even if the lists are cached, as a poll would, and `unwrap`
 * turns a failed fetch into a failed test.
 */
const fetchLists = () =>
  Promise.all(
    LISTS.map(list => store.dispatch(getServiceRequests.initiate(list, { forceRefetch: true })).unwrap()),
  )

/** The title at the top of each list on screen. */
const topTitles = () => LISTS.map(list => getServiceRequests.select(list)(store.getState()).data?.[0]?.title)

/**
 * Returns without waiting, so that a test can look at the lists while the call is still under way.
 * `content` sets the size of the photo.
 */
const send = (title = 'The door squeaks', content = 'AAAA') =>
  store.dispatch(
    createServiceRequest.initiate({
      siteId: RIVERSIDE.id,
      location: { title: 'By the lift' },
      referenceNumber: 'request_submission_in_progress',
      title,
      description: 'At every turn',
      templateId: '',
      raisedForId: PEOPLE.employee.contactId,
      images: [{ id: '', fileName: 'door.jpg', content }],
      roomText: 'By the lift',
      category: 'Cleaning',
      consumerAppUrlTemplate: 'https://app.example/service_request/:id/details',
    }),
  )

test('a request stands first in both lists from the moment it is sent, whatever polls come between', async () => {
  // `topTitles` reads from the cache, so the lists have to be there before anything is sent.
  await fetchLists()
  // The delay of 150 ms leaves time for the first check and a whole poll before the answer
  // arrives.
  await addFault({ call: CREATE, delay: 150 })
  const sending = send()
  const atTop = ['The door squeaks', 'The door squeaks']
  expect(topTitles()).toEqual(atTop)
  await fetchLists()
  expect(topTitles()).toEqual(atTop)

  const { correlationId } = (await sending.unwrap())!
  await fetchLists()
  expect(topTitles()).toEqual(atTop)
  // Even after the gateway has accepted the request and a poll has passed, the copy on the device
  // remains, now with the `correlationId` from the answer.
  expect(getLocalServiceRequest()).toEqual([
    expect.objectContaining({ correlationId, currentStatus: 'local' }),
  ])

  // The location has no id, so `locationId` is empty; no `buildingText` was given, so the room
  // text takes its place; the category travels as `requestTypeId`.
  const [call] = await callsOf(CREATE)
  expect(JSON.parse(call!.body)).toMatchObject({
    locationId: '',
    buildingText: 'By the lift',
    requestTypeId: 'Cleaning',
  })
})

test('a refused request leaves the lists, and what came in meanwhile stays', async () => {
  const [before] = await fetchLists()
  // `times: 1` spends the fault on the first request. The second one overtakes it during the 100
  // ms and is accepted.
  await addFault({ call: CREATE, status: 400, delay: 100, times: 1 })
  const refused = send('Refused')
  await send('Accepted').unwrap()
  // Without `unwrap`, a failed mutation resolves to an object with `error` instead of throwing.
  expect(await refused).toMatchObject({ error: { status: 400 } })
  expect(topTitles()).toEqual(['Accepted', 'Accepted'])
  expect(await fetchLists()).toEqual([
    [expect.objectContaining({ title: 'Accepted' }), ...before!],
    [expect.objectContaining({ title: 'Accepted' }), ...before!],
  ])
})

test('a full storage makes no failure of an accepted request', async () => {
  vi.spyOn(console, 'error').mockReturnValue(undefined)
  // Every write to local storage now fails as it would in a full one, so the request can't be
  // saved there.
  vi.spyOn(localStorage, 'setItem').mockImplementation(() => {
    throw new DOMException('Full', 'QuotaExceededError')
  })
  expect(await send()).toHaveProperty('data.correlationId')
  await fetchLists()
  expect(topTitles()).toEqual(['The door squeaks', 'The door squeaks'])
})

test('photos that outgrow the storage stay with the page, their request stays on the device', async () => {
  // The order matters for the check below: the request with three million characters of photo
  // comes first, the one with four second. In storage the first has lost its images, while the
  // second still has its own.
  await send('With a photo', 'A'.repeat(3_000_000)).unwrap()
  await send().unwrap()
  const stored: unknown = JSON.parse(localStorage.getItem('local_service_requests')!)
  expect(stored).toMatchObject([{ title: 'With a photo', images: [] }, { images: [{ content: 'AAAA' }] }])
  // Read through the helper, the first request has its photo again, unlike the stored copy above.
  await fetchLists()
  expect(getLocalServiceRequest()).toMatchObject([
    { title: 'With a photo', images: [{ fileName: 'door.jpg' }] },
    { title: 'The door squeaks' },
  ])
})

test('an answer that comes after the user has changed leaves the next one nothing', async () => {
  await addFault({ call: CREATE, delay: 100 })
  const sending = send()
  // Clears the device while the answer is still 100 ms away; the late answer must not put the
  // request back.
  clearLocalServiceRequest()
  await sending.unwrap()
  expect(getLocalServiceRequest()).toEqual([])
})

test('an answer without a body is a failure, and one without a list shows what waits here', async () => {
  await send().unwrap()
  await addFault({ call: 'GET /v1/servicerequests', status: 200, times: 1 })
  expect(await store.dispatch(getServiceRequests.initiate({}))).toMatchObject({ isError: true })
  // An empty object is a body, but has no list in it. The result is then just the request sent
  // above, which is still kept on the device.
  await addFault({ call: 'GET /v1/servicerequests', status: 200, body: {}, times: 1 })
  const { data } = await store.dispatch(getServiceRequests.initiate({}, { forceRefetch: true }))
  expect(data?.map(({ title }) => title)).toEqual(['The door squeaks'])
})

test('a failed fetch of the locations is tried again by the next who asks', async () => {
  const siteId = RIVERSIDE.id
  await addFault({ call: 'GET /v1/servicerequests/locations', status: 503, times: 1 })
  const failed = store.dispatch(getLocations.initiate({ siteId }))
  expect(await failed).toMatchObject({ isError: true })
  // Gives up the subscription, as a page does on closing. The next `initiate` has no
  // `forceRefetch`, so it succeeds only if the failure was not cached as a result.
  failed.unsubscribe()

  const locations = await store.dispatch(getLocations.initiate({ siteId })).unwrap()
  const building = locations.find(({ name }) => name === 'Écluse')!
  expect(building).toMatchObject({ level: 1, hasChildren: true, searchable: 'ÉCLUSE', parentId: undefined })
  expect(locations.some(({ parentId }) => parentId === building.id)).toBe(true)
  // É has to sort like E, before F. A plain comparison of character codes would put it after every
  // unaccented letter.
  expect(locations.findIndex(({ name }) => name === 'Écluse')).toBeLessThan(
    locations.findIndex(({ name }) => name === 'Forge'),
  )
})

test('a comment stands in the conversation at once, and a refused one leaves it', async () => {
  const [list] = await fetchLists()
  const { id } = list![0]!
  const details = { id, emailId }
  // The conversation must be loaded first, because a comment is added only to messages that are
  // already there.
  const { messages } = await store.dispatch(getServiceRequest.initiate(details)).unwrap()
  const conversation = () => getServiceRequest.select(details)(store.getState()).data?.messages
  const comment = (commentBody: string) =>
    store.dispatch(
      serviceRequestComment.initiate({
        serviceRequestId: id,
        commentBody,
        userName: 'Emma Laurent',
        images: [{ id: 'id', fileName: 'a.jpg', content: 'AAAA' }],
      }),
    )

  await addFault({ call: 'PUT /v1/servicerequests/*/comment', status: 400, times: 1 })
  // Not awaited yet, so the next check sees the cache before the refusal arrives.
  const refused = comment('Refused')
  expect(conversation()?.[0]).toMatchObject({
    description: 'Refused',
    attachments: [{ id: '#', content: 'AAAA' }],
  })
  expect(await refused).toMatchObject({ error: { status: 400 } })
  expect(conversation()).toEqual(messages)

  await comment('Still cold').unwrap()
  expect(conversation()?.[0]).toMatchObject({ description: 'Still cold', isCreatedByUser: true })
  // A forced fetch shows that the comment now comes from the gateway and not just from the copy
  // added in advance.
  const fresh = await store.dispatch(getServiceRequest.initiate(details, { forceRefetch: true })).unwrap()
  expect(fresh.messages?.[0]).toMatchObject({
    description: 'Still cold',
    attachments: [{ fileName: 'a.jpg' }],
  })
})
