/*
 * Drives the audits endpoints of a Redux store against a mock gateway and checks what arrives on
 * the server, what waits on the device and what the user gets to see. A typical test acts while
 * `device.onLine` is false, connects, dispatches `synchronise` and then looks at the queue, the
 * server's invites and the recorded calls. The tests share `store`, which `restart` replaces, and
 * the `network` mock, which many of them swap to lose or hold back calls. Before each test the
 * stores are emptied and the gateway is reset.
 */
import { device } from '@/api/testing/device'
import { addFault, API_HOST, callsOf, network, resetGateway } from '@/api/testing/gateway'
import { signIn } from '@/api/testing/signIn'
import { afterEach, beforeEach, describe, expect, test, vi } from 'vitest'
import { sleep } from '@/helpers/misc/wait'
import { AuditStateCacheService } from '@/services/AuditStateCacheService'
import { CacheService } from '@/services/CacheService'
import { OfflineQueueService } from '@/services/OfflineQueueService'
import { createAppStore } from '@/store/createAppStore'
import { auditsApi } from '../api/auditsApi'
import { toSurveyResponse } from '../helpers/answerFields'
import { assets, auditInvites, audits, locations, toSurvey } from '../mocks/bodies'
import {
  AuditStatus,
  type AuditInvite,
  type AuditSurveyResponse,
  type CreateAuditRequest,
} from '../types/Audits'
import { type AuditResponseDraft, readDraft, readFiles, writeDraft } from './drafts'
import { forgetSending } from './unansweredSends'

const { endpoints } = auditsApi
const { OPEN, COMPLETED, CANCELLED } = AuditStatus
const stores = [OfflineQueueService, AuditStateCacheService, CacheService].map(service =>
  service.getInstance(),
)
const queue = OfflineQueueService.getInstance()
/**
 * Tests rely on this order, as they also expect these three at the start of the lists that the
 * server and the client return.
 */
const [cleaning, fireSafety, largeRound] = auditInvites as [AuditInvite, AuditInvite, AuditInvite]
/**
 * Taken before a test replaces the implementation: it restores the gateway afterwards, and lets
 * `askServer` get past an implementation that a test has put in for the client.
 */
const answerNetwork = network.getMockImplementation()!
let store: ReturnType<typeof createAppStore>

beforeEach(async () => {
  device.onLine = true
  resetGateway()
  vi.spyOn(console, 'error').mockImplementation(() => undefined)
  store = createAppStore()
  await Promise.all(stores.map(kept => kept.flush()))
  await signIn()
})
afterEach(() => {
  network.mockImplementation(answerNetwork)
  vi.restoreAllMocks()
  // Set again after the restoring, so that the gateway answers whatever `restoreAllMocks` has done
  // to this mock.
  network.mockImplementation(answerNetwork)
})

/**
 * Compares the end of the path and ignores the query. `POST /auditinvite` thus matches
 * `/v1/auditinvites/auditinvite`, but neither `/v1/auditinvites` nor
 * `/v1/auditinvites/auditinvitewithresponse`. Without a method a fetch is a GET.
 */
const isCall = (call: string, address: string, method = 'GET') => {
  const [wantedMethod, path] = call.split(' ')
  return method === wantedMethod && new URL(address).pathname.endsWith(path!)
}

/** Calls `act` before the answer to the next such call arrives. If `act` throws, the answer is lost. */
function onAnswer(call: string, act: () => unknown) {
  network.mockImplementation(async (address, init) => {
    // The server carries the call out first, so whatever `act` does or throws comes after the
    // change on the server.
    const answer = await answerNetwork(address, init)
    if (isCall(call, address, init?.method)) {
      // Has to come before `act`, whose own calls should go through, and which may put in an
      // implementation of its own that must stay.
      network.mockImplementation(answerNetwork)
      await act()
    }
    return answer
  })
}
const loseAnswer = (call: string) =>
  onAnswer(call, () => {
    throw new TypeError('Failed to fetch')
  })

const synchronise = () => store.dispatch(endpoints.synchronise.initiate())

/** Restarts the client, which then has only the data stored on the device. */
const restart = () => {
  store = createAppStore()
  store.dispatch(auditsApi.util.resetApiState())
}

/** Calls the server directly, to act as another user or to check what has arrived. */
function askServer(path: string, data?: object, method = data ? 'POST' : 'GET') {
  const address = `${API_HOST}/api/mobile/v1/auditinvites${path}?includeResponses=true&subscription-key=main-key`
  const headers = {
    authorization: `Bearer ${localStorage.getItem('accessToken')}`,
    'ocp-apim-subscription-key': 'main-key',
  }
  return answerNetwork(address, { method, headers, body: JSON.stringify(data) })
}
const cancelAtOffice = (id: string) => askServer(`/${id}`, { state: CANCELLED }, 'PATCH')

const getInvites = async () => (await (await askServer('')).json()) as AuditInvite[]
const getNewInvites = async () => (await getInvites()).slice(auditInvites.length)

const newAudit: CreateAuditRequest = {
  locationId: locations[0]!.id,
  auditId: cleaning.auditId!,
  isJointAudit: false,
  dueDate: '2026-03-05T14:07:09+01:00',
}
const create = async (request = newAudit) =>
  (await store.dispatch(endpoints.createAudit.initiate(request)).unwrap()).id

/**
 * The details are spread last, so a test can replace any of these fields. The attachment is there
 * because photos change how an answer is sent and kept: the connection is checked first, and the
 * copy kept on the device goes without their contents.
 */
const toAnswer = (inviteId: string, details: Partial<AuditSurveyResponse> = {}): AuditSurveyResponse => ({
  responseDate: '2026-03-05T15:00:00+01:00',
  auditId: cleaning.auditId!,
  inviteId,
  auditName: 'Daily cleaning round',
  responses: [
    {
      questionId: audits[0]!.questions[0]!.id,
      response: 'Yes',
      attachments: [
        { name: 'a.png', mimeType: 'image/png', size: 3, documentBody: 'data:image/png;base64,QUJD' },
      ],
    },
  ],
  ...details,
})
const answer = (...details: Parameters<typeof toAnswer>) =>
  store.dispatch(endpoints.createAuditSurveyResponse.initiate(toAnswer(...details)))

/** Stores a half-filled form, by default one from before the answers above. */
const enter = (inviteId: string, values: AuditResponseDraft, changedAt = 0) =>
  writeDraft({ inviteId, survey: toSurvey(cleaning), changedAt, isEmpty: false }, values)

const cancel = (id: string) =>
  store.dispatch(endpoints.updateAuditInviteState.initiate({ id, state: CANCELLED }))

const forge = {
  locationId: locations[2]!.id,
  workOrderLocation: locations[2]!.name,
  assetId: assets[2]!.id,
  assetName: '',
}
const move = (id: string) =>
  store.dispatch(endpoints.updateAuditInviteState.initiate({ id, location: forge }))

/**
 * Without `forceRefetch` a second reading could get the result that the store has cached, not the
 * present state of the device and the server.
 */
const readList = () =>
  store.dispatch(endpoints.getAuditInvites.initiate(undefined, { forceRefetch: true })).unwrap()

test('all that was done without a connection reaches the server once', async () => {
  device.onLine = false
  const withAnswer = await create()
  // The creation and this answer go out in one call, to another address than answers to existing
  // audits. So it isn't among the calls counted at the end.
  await answer(withAnswer)
  await create({ ...newAudit, auditId: fireSafety.auditId! })
  // Nothing of this audit has been sent when it is cancelled, so it leaves no trace on the server:
  // of three creations two arrive.
  await cancel(await create({ ...newAudit, dueDate: '2026-03-06T08:00:00+01:00' }))
  // The times have to be compared as instants, not as text: they are 14:00, 13:30 and 14:30 in
  // UTC, so the third answer is the newest although the second shows the same clock time. One
  // answer per audit is sent, and the older ones go with it.
  await answer(cleaning.id, { responseDate: '2026-03-05T15:00:00+01:00', auditName: 'older' })
  await answer(cleaning.id, { responseDate: '2026-03-05T15:30:00+02:00', auditName: 'oldest' })
  await answer(cleaning.id, { responseDate: '2026-03-05T15:30:00+01:00', auditName: 'newest' })
  await move(cleaning.id)
  await cancel(fireSafety.id)
  // Both changes of one audit are joined into a single PATCH. Sent one after the other, the move
  // would come to an audit that is already cancelled.
  await move(fireSafety.id)

  device.onLine = true
  expect(await synchronise()).toEqual({ data: null })
  expect(await queue.getAll()).toEqual([])
  await synchronise()

  const invites = await getInvites()
  const find = (id: string) => invites.find(invite => invite.id === id)
  expect(find(cleaning.id)).toMatchObject({ state: COMPLETED, workOrderLocation: 'Forge, cellar' })
  expect(find(fireSafety.id)).toMatchObject({ state: CANCELLED, workOrderLocation: 'Forge, cellar' })
  const created = await getNewInvites()
  expect(new Set(created.map(({ state }) => state))).toEqual(new Set([OPEN, COMPLETED]))
  expect(created).toHaveLength(2)
  expect(created.find(({ state }) => state === COMPLETED)?.response?.responses[0]?.attachments).toHaveLength(
    1,
  )
  const answers = await callsOf('POST /v1/auditinvites')
  expect(answers.map(({ body }) => (JSON.parse(body) as AuditSurveyResponse).auditName)).toEqual(['newest'])
})

test('work that was queued before the gateway moved to another host is seen, and sent to the new one', async () => {
  device.onLine = false
  await answer(await create())
  await answer(cleaning.id)
  await move(fireSafety.id)
  // Entries carry the full address, host included. They have to be recognised by their path, and
  // the host has to be replaced when they are sent.
  for (const { k: key, v: entry } of await queue.getAll())
    await queue.setValue(key, { ...entry, url: entry.url.replace(API_HOST, 'https://earlier.example.com') })
  const local = await store.dispatch(endpoints.getLocalInvites.initiate()).unwrap()
  expect(local).toHaveLength(2)

  device.onLine = true
  expect(await synchronise()).toEqual({ data: null })
  expect(await queue.getAll()).toEqual([])
  const [answered, moved] = await getInvites()
  expect(answered).toMatchObject({ state: COMPLETED })
  expect(moved).toMatchObject({ locationId: forge.locationId })
  expect(await getNewInvites()).toMatchObject([{ state: COMPLETED }])
})

describe('a lost answer', () => {
  // Each row names the call whose answer gets lost, the work that leads to it and the states of
  // the audits that exist afterwards besides the gateway's own. The last two rows change an
  // existing audit, so they add none.
  test.each([
    ['POST /auditinvite', create, [OPEN]],
    ['POST /auditinvitewithresponse', async () => answer(await create()), [COMPLETED]],
    ['POST /auditinvites', () => answer(cleaning.id), []],
    [`PATCH /${cleaning.id}`, () => cancel(cleaning.id), []],
  ])('to %s of a run makes nothing arrive twice, also after a restart', async (call, work, created) => {
    device.onLine = false
    await work()
    device.onLine = true
    loseAnswer(call)
    // The server has done the work, but the client can't know that. It has to keep the entry, and
    // to ask the server before it sends a creation or an answer again.
    expect(await synchronise()).toHaveProperty('error')
    expect(await queue.getAll()).not.toEqual([])

    restart()
    expect(await synchronise()).toEqual({ data: null })
    expect(await queue.getAll()).toEqual([])
    expect((await getNewInvites()).map(({ state }) => state)).toEqual(created)
  })

  test('to a new audit is made up for when the user tries again', async () => {
    loseAnswer('POST /auditinvite')
    await expect(create()).rejects.toMatchObject({ status: undefined })
    // The due date is 51 seconds later than in the first attempt, as it may be when a user tries
    // again. It still counts as the same audit, and the call resolves with the id of the one that
    // the server already has.
    const id = await create({ ...newAudit, dueDate: '2026-03-05T14:08:00+01:00' })
    expect(await getNewInvites()).toEqual([expect.objectContaining({ id })])
  })

  test('to an answer is made up for when the user tries again, even from the cellar', async () => {
    loseAnswer('POST /auditinvites')
    expect(await answer(cleaning.id)).toHaveProperty('error')
    device.onLine = false
    // Offline the answer is queued, though it has arrived before. The run then compares it with
    // the server's invites and puts it away without a second call.
    expect(await answer(cleaning.id)).toEqual({ data: null })
    device.onLine = true
    expect(await synchronise()).toEqual({ data: null })
    expect(await callsOf('POST /v1/auditinvites')).toHaveLength(1)
  })

  test.each([
    ['the next run', synchronise],
    ['a look at the audit', () => store.dispatch(endpoints.getAuditSurvey.initiate(cleaning.id))],
  ])('to an answer leaves nothing that waits after %s', async (_when, act) => {
    const survey = toSurvey(cleaning)
    const values = { [survey.questions[0]!.id]: 'Yes' }
    await enter(cleaning.id, values)
    loseAnswer('POST /auditinvites')
    // The answer is built from the same values as the stored form, because the form is removed
    // only if it equals what the server has.
    expect(await answer(cleaning.id, toSurveyResponse(survey, values))).toHaveProperty('error')
    expect((await readList())[0]).toMatchObject({ state: COMPLETED, isUnsynchronised: true })
    await act()
    expect((await readList())[0]).not.toHaveProperty('isUnsynchronised')
  })
})

test('an answer whose first attempt arrives during the second one waits no longer', async () => {
  device.onLine = false
  await answer(cleaning.id)
  device.onLine = true
  const attempt = (send: typeof answerNetwork) =>
    network.mockImplementation((address, init) =>
      isCall('POST /auditinvites', address, init?.method)
        ? send(address, init)
        : answerNetwork(address, init),
    )
  const breakOff = () => Promise.reject(new TypeError('Failed to fetch'))
  // This attempt doesn't reach the server, but the client notes it as one that may have.
  attempt(breakOff)
  await synchronise()
  attempt(async (address, init) => {
    // The same answer reaches the server twice, and the client sees only the reply to the second
    // one. With the connection gone after that, it can't look up whether the answer on the server
    // is its own. Reading the audit later has to settle this.
    await answerNetwork(address, init)
    network.mockImplementation(breakOff)
    return answerNetwork(address, init)
  })
  await synchronise()
  network.mockImplementation(answerNetwork)
  const survey = await store.dispatch(endpoints.getAuditSurvey.initiate(cleaning.id)).unwrap()
  expect(survey.refused).toBeUndefined()
  expect(await queue.getAll()).toEqual([])
})

test('an answer that is submitted again while it is on its way is sent once', async () => {
  const call = 'POST /v1/auditinvites'
  await addFault({ call, delay: 300 })
  const first = answer(cleaning.id)
  // The second submission has to start while the first is on its way, so the test waits until the
  // call is recorded. The delay of its answer leaves time for that.
  await expect.poll(() => callsOf(call)).toHaveLength(1)
  expect(await answer(cleaning.id)).toEqual({ data: null })
  expect(await first).toEqual({ data: null })
  expect(await callsOf(call)).toHaveLength(1)
})

test('a refused entry stays, fails the run and blocks no other', async () => {
  device.onLine = false
  for (const { id } of [cleaning, fireSafety, largeRound]) await answer(id)
  device.onLine = true
  await addFault({ call: 'POST /v1/auditinvites', status: 400, times: 1 })
  // A 400 counts as a refusal, so the run goes on with the other audits and reports the error at
  // the end.
  expect(await synchronise()).toMatchObject({ error: { status: 400 } })
  expect(await queue.getAll()).toHaveLength(1)
  expect(await synchronise()).toEqual({ data: null })
  // The three answers, and one audit that the gateway has as completed from the start.
  expect((await getInvites()).filter(({ state }) => state === COMPLETED)).toHaveLength(4)
})

test('a refused answer can be changed, and the next one takes its place', async () => {
  await synchronise()
  device.onLine = false
  await answer(cleaning.id)
  const created = await create()
  // Creation and answer are refused together, in one call. That is why this audit is reported
  // below as a refused `new audit`, not as a refused `answer`.
  await answer(created)
  device.onLine = true
  for (const call of ['POST /v1/auditinvites', 'POST /v1/auditinvites/auditinvitewithresponse'])
    await addFault({ call, status: 400, times: 1 })
  expect(await synchronise()).toMatchObject({ error: { status: 400 } })

  restart()
  // An answer that waits normally shows the audit as completed. Once it is refused the audit
  // counts as open again, so that the user can correct it.
  expect((await readList())[0]).toMatchObject({ state: OPEN, isUnsynchronised: true })
  const refused = {
    state: OPEN,
    response: { responses: toAnswer('').responses },
  }
  for (const [id, kind] of [
    [cleaning.id, 'answer'],
    [created, 'new audit'],
  ] as const)
    expect(await store.dispatch(endpoints.getAuditSurvey.initiate(id)).unwrap()).toMatchObject({
      ...refused,
      refused: kind,
    })

  // Goes out at once, as there is a connection, and removes the refused one. The run after it is
  // left with the new audit, which the server now takes.
  await answer(cleaning.id, { auditName: 'corrected' })
  expect(await synchronise()).toEqual({ data: null })
  expect(await queue.getAll()).toEqual([])
  const sent = await callsOf('POST /v1/auditinvites')
  expect(sent.map(({ body }) => (JSON.parse(body) as AuditSurveyResponse).auditName)).toEqual([
    'Daily cleaning round',
    'corrected',
  ])
})

describe('what the server refused', () => {
  const readSurvey = () =>
    store.dispatch(endpoints.getAuditSurvey.initiate(cleaning.id, { forceRefetch: true })).unwrap()
  const findListed = async () => (await readList()).find(({ id }) => id === cleaning.id)

  /** Acts without a connection, and then lets the server refuse it. */
  async function refuse(act: (id: string) => unknown, call: string, status = 400) {
    device.onLine = false
    await act(cleaning.id)
    device.onLine = true
    await addFault({ call, status, times: 1 })
    expect(await synchronise()).toMatchObject({ error: { status } })
  }

  test.each([403, 408, 429])('counts only when it comes again, after %s', async status => {
    // For 403, `noteRefusal` first notes a suspicion and returns false; the second one finds it
    // and counts. 408 and 429 are passing errors, which don't become a refusal however often they
    // come.
    await refuse(answer, 'POST /v1/auditinvites', status)
    expect(await findListed()).toMatchObject({ state: COMPLETED, isUnsynchronised: true })
    await addFault({ call: 'POST /v1/auditinvites', status, times: 1 })
    await synchronise()
    expect(await findListed()).toMatchObject({ state: status === 403 ? OPEN : COMPLETED })
  })

  test('is not sent again once the user corrects it, until they submit it', async () => {
    await refuse(answer, 'POST /v1/auditinvites')
    // The default time of 0 would make the form older than the refused answer. As it is newer, the
    // answer is held back: the count of calls below stays at the refused one.
    await enter(cleaning.id, { question: 'corrected' }, Date.now())
    expect(await synchronise()).toEqual({ data: null })
    expect(await findListed()).toMatchObject({ state: OPEN, isUnsynchronised: true })
    expect(await callsOf('POST /v1/auditinvites')).toHaveLength(1)
    await answer(cleaning.id, { auditName: 'corrected' })
    expect(await queue.getAll()).toEqual([])
  })

  test.each([
    ['cancellation', cancel],
    ['new location', move],
  ] as const)('leaves the audit open after a %s, which can be deleted', async (kind, act) => {
    await refuse(act, 'PATCH /v1/auditinvites/*')
    const { workOrderLocation } = cleaning
    // A refused change isn't shown as if it had happened: the list keeps the old state and the old
    // location until the user decides.
    expect(await findListed()).toMatchObject({ state: OPEN, workOrderLocation, isUnsynchronised: true })
    expect(await readSurvey()).toMatchObject({ state: OPEN, refused: kind })
    await store.dispatch(endpoints.dropWork.initiate({ id: cleaning.id, kind }))
    expect(await queue.getAll()).toEqual([])
  })

  test.each([true, false])('cancels no audit that the user then answers (connected: %s)', async onLine => {
    await refuse(cancel, 'PATCH /v1/auditinvites/*')
    device.onLine = onLine
    // The answer must do away with the refused cancellation. A run sends changes before answers,
    // and otherwise it would try the cancellation again and close the audit first.
    expect(await answer(cleaning.id)).toEqual({ data: null })
    device.onLine = true
    expect(await synchronise()).toEqual({ data: null })
    expect((await getInvites())[0]).toMatchObject({ state: COMPLETED })
    expect(await queue.getAll()).toEqual([])
  })

  test.each([true, false])('cancels no audit that the user then moves (connected: %s)', async onLine => {
    await refuse(cancel, 'PATCH /v1/auditinvites/*')
    device.onLine = onLine
    // Changes of one audit are joined, so a cancellation left in the queue would go out along with
    // the new location and cancel the audit after all.
    await move(cleaning.id)
    device.onLine = true
    expect(await synchronise()).toEqual({ data: null })
    expect((await getInvites())[0]).toMatchObject({ state: OPEN, locationId: forge.locationId })
    expect(await queue.getAll()).toEqual([])
  })

  test.each([true, false])('goes with the audit that the user cancels (connected: %s)', async onLine => {
    await refuse(answer, 'POST /v1/auditinvites')
    device.onLine = onLine
    await cancel(cleaning.id)
    expect(await findListed()).toMatchObject({ state: CANCELLED, ...(!onLine && { hasOwnAnswer: false }) })
    device.onLine = true
    expect(await synchronise()).toEqual({ data: null })
    expect(await queue.getAll()).toEqual([])
  })
})

describe('an answer to an audit that the office', () => {
  test('has cancelled fails no run, and can still be read', async () => {
    device.onLine = false
    for (const { id } of [cleaning, largeRound]) await answer(id)
    // A form that was never submitted. It gets the same marks in the list as the refused answer,
    // but causes no call.
    await enter(fireSafety.id, { question: 'half-way' })
    device.onLine = true
    for (const { id } of [cleaning, fireSafety]) await cancelAtOffice(id)
    // The first run gets a refusal, finds the audit closed and doesn't count that as a failure.
    // The second skips the answer before sending it, so there are two calls in all: one for each
    // submitted answer.
    for (const run of [synchronise, synchronise]) expect(await run()).toEqual({ data: null })
    expect(await callsOf('POST /v1/auditinvites')).toHaveLength(2)

    const own = { state: CANCELLED, isUnsynchronised: true, hasOwnAnswer: true }
    expect((await readList()).slice(0, 3)).toMatchObject([own, own, { state: COMPLETED }])
    const { unsentAnswer } = await store.dispatch(endpoints.getAuditSurvey.initiate(cleaning.id)).unwrap()
    expect(unsentAnswer?.responses).toEqual(toAnswer('').responses)
  })

  test('has removed while it was given is not asked for again', async () => {
    await synchronise()
    await enter(cleaning.id, { question: 'complete' })
    for (const call of ['GET /v1/auditinvites/*', 'POST /v1/auditinvites'])
      await addFault({ call, status: 404 })
    expect(await answer(cleaning.id)).toMatchObject({ error: { status: 404 } })
    const survey = await store.dispatch(endpoints.getAuditSurvey.initiate(cleaning.id)).unwrap()
    expect(survey).toMatchObject({ isRemoved: true })
  })

  test('still lists has not gone to somebody else: a 403 is an error, also where no list is stored', async () => {
    await enter(cleaning.id, { question: 'half-way' })
    await addFault({ call: 'GET /v1/auditinvites/*', status: 403, times: 1 })
    const read = () => store.dispatch(endpoints.getAuditSurvey.initiate(cleaning.id, { forceRefetch: true }))
    expect(await read()).toMatchObject({ isError: true, error: { status: 403 } })
    expect(await read()).toMatchObject({ isSuccess: true, data: { state: OPEN } })
  })

  test.each([
    ['has removed', 404],
    ['gives to somebody else', 403],
  ])('%s keeps its place in the list until the user deletes it', async (_, status) => {
    await synchronise()
    await enter(cleaning.id, { question: 'half-way' })
    await enter(largeRound.id, { question: 'half-way' })
    device.onLine = false
    await answer(cleaning.id)
    device.onLine = true
    await addFault({ call: 'GET /v1/auditinvites', status: 200, body: [] })
    for (const call of ['GET /v1/auditinvites/*', 'POST /v1/auditinvites']) await addFault({ call, status })
    // The wildcard above also covers the address that is used to check the connection, so this one
    // gets an answer of its own.
    await addFault({ call: 'GET /v1/auditinvites/streams', status: 200, body: [] })
    await synchronise()
    const readLocal = () =>
      store.dispatch(endpoints.getLocalInvites.initiate(undefined, { forceRefetch: true })).unwrap()
    const own = { auditName: cleaning.auditName, isUnsynchronised: true, hasOwnAnswer: true }
    expect(await readLocal()).toMatchObject([
      { id: cleaning.id, ...own },
      { id: largeRound.id, ...own },
    ])
    expect(await store.dispatch(endpoints.getAuditSurvey.initiate(cleaning.id)).unwrap()).toMatchObject({
      isRemoved: true,
      unsentAnswer: { inviteId: cleaning.id },
    })
    for (const { id } of [cleaning, largeRound])
      await store.dispatch(endpoints.dropWork.initiate({ id, kind: 'answer' }))
    expect(await readLocal()).toEqual([])
  })
})

test('an answer that its user deletes leaves the new place of the audit', async () => {
  device.onLine = false
  await move(cleaning.id)
  await answer(cleaning.id)
  // Only the answer goes. The move is a separate piece of work for the same audit, and the run
  // still has to send it.
  await store.dispatch(endpoints.dropWork.initiate({ id: cleaning.id, kind: 'answer' }))
  device.onLine = true
  expect(await synchronise()).toEqual({ data: null })
  expect(await callsOf('POST /v1/auditinvites')).toEqual([])
  expect((await getInvites())[0]).toMatchObject({ state: OPEN, locationId: forge.locationId })
})

test('a change to an audit that a colleague has closed fails one run only', async () => {
  device.onLine = false
  await cancel(cleaning.id)
  device.onLine = true
  await askServer('', toAnswer(cleaning.id))
  // The refused cancellation is removed from the queue when the audit turns out to be closed, but
  // the run still reports the error. So the next run has nothing left and succeeds.
  expect(await synchronise()).toMatchObject({ error: { status: 409 } })
  expect(await synchronise()).toEqual({ data: null })
  expect((await readList())[0]).toMatchObject({ state: COMPLETED })
})

test('an answer that never gets through stays, fails the run and blocks no other', async () => {
  device.onLine = false
  for (const { id } of [cleaning, fireSafety, largeRound]) await answer(id)
  device.onLine = true
  network.mockImplementation((address, init) =>
    (init?.body as string | undefined)?.includes(`"inviteId":"${cleaning.id}"`)
      ? Promise.reject(new TypeError('Failed to fetch'))
      : answerNetwork(address, init),
  )
  expect(await synchronise()).toHaveProperty('error')
  expect(await queue.getAll()).toMatchObject([{ v: { data: { inviteId: cleaning.id } } }])
})

describe('a connection that lets nothing through', () => {
  beforeEach(() => void vi.useFakeTimers({ toFake: ['setTimeout', 'clearTimeout'] }))
  afterEach(() => void vi.useRealTimers())

  /** Resolves when such a call has been sent. It gets no answer until the client aborts it. */
  const hang = (call: string) =>
    new Promise<void>(resolve => {
      network.mockImplementation((address, init) =>
        isCall(call, address, init?.method)
          ? new Promise((_resolve, reject) => {
              init!.signal!.addEventListener('abort', () => reject(init!.signal!.reason as Error))
              resolve()
            })
          : answerNetwork(address, init),
      )
    })

  test('ends a run, which keeps what waits', async () => {
    device.onLine = false
    await answer(cleaning.id)
    device.onLine = true
    const isHanging = hang('GET /streams')
    const run = synchronise()
    await isHanging
    // The check of the connection gives up after 10 seconds, so the run ends before it sends an
    // entry.
    await vi.advanceTimersByTimeAsync(10_000)
    expect(await run).toHaveProperty('error')
    expect(await queue.getAll()).toHaveLength(1)
  })

  test.each([
    ['soon where it is short', '', 20_000],
    ['later where it has photos', 'a'.repeat(1_000_000), 70_000],
  ])('ends the sending of an answer, %s', async (_, documentBody, limit) => {
    const isHanging = hang('POST /auditinvites')
    let isOver = false
    const responses = [{ questionId: 'any', attachments: [{ name: 'a', size: 1, documentBody }] }]
    const sending = answer(cleaning.id, { responses }).finally(() => (isOver = true))
    await isHanging
    // The limit is 20 seconds plus a millisecond for every 20 characters: 1_000_000 characters add
    // 50_000 ms, which makes 70_000. The other strings add just a few milliseconds. The test looks
    // one second before the limit and one after it.
    await vi.advanceTimersByTimeAsync(limit - 1000)
    expect(isOver).toBe(false)
    await vi.advanceTimersByTimeAsync(2000)
    expect(await sending).toHaveProperty('error')
  })
})

describe('a colleague’s answer', () => {
  const others = [{ questionId: audits[0]!.questions[0]!.id, response: 'No' }]
  const answerFirst = () => askServer('', toAnswer(cleaning.id, { responses: others }))

  test('is not taken for one’s own that got no word back', async () => {
    // After a 503 the server may have taken the answer, so the attempt is noted as doubtful. The
    // next one compares the server's answer, `No`, with the user's, `Yes`, and ends in a 409
    // rather than a success.
    await addFault({ call: 'POST /v1/auditinvites', status: 503, times: 1 })
    expect(await answer(cleaning.id)).toMatchObject({ error: { status: 503 } })
    await answerFirst()
    expect(await answer(cleaning.id)).toMatchObject({ error: { status: 409 } })
  })

  test('leaves what waits in the queue until the user lets it go', async () => {
    device.onLine = false
    await answer(cleaning.id)
    device.onLine = true
    await addFault({ call: 'POST /v1/auditinvites', status: 503, times: 1 })
    expect(await synchronise()).toMatchObject({ error: { status: 503 } })
    await answerFirst()
    // The conflict is a refusal for an audit that is closed, and another run could not change
    // that. So the run succeeds, while the entry stays for the user to read or delete.
    expect(await synchronise()).toEqual({ data: null })
    const readSurvey = () =>
      store.dispatch(endpoints.getAuditSurvey.initiate(cleaning.id, { forceRefetch: true })).unwrap()
    expect(await readSurvey()).toMatchObject({
      response: { responses: others },
      unsentAnswer: { responses: toAnswer('').responses },
    })

    expect(await store.dispatch(endpoints.dropWork.initiate({ id: cleaning.id, kind: 'answer' }))).toEqual({
      data: null,
    })
    expect(await readSurvey()).not.toHaveProperty('unsentAnswer')
    expect(await synchronise()).toEqual({ data: null })
  })
})

describe('a device that takes nothing more', () => {
  // Makes writes to the database fail, while reading and deleting still work.
  const fill = () =>
    vi.spyOn(IDBObjectStore.prototype, 'put').mockImplementation(() => {
      throw new DOMException('full', 'QuotaExceededError')
    })

  test('still sends an answer', async () => {
    fill()
    expect(await answer(cleaning.id)).toEqual({ data: null })
    expect((await getInvites())[0]).toMatchObject({ state: COMPLETED })
  })

  test('sends what fills it, once', async () => {
    device.onLine = false
    await answer(cleaning.id)
    await create()
    device.onLine = true
    fill()
    await synchronise()
    await synchronise()
    expect((await getInvites())[0]).toMatchObject({ state: COMPLETED })
    expect(await callsOf('POST /v1/auditinvites')).toHaveLength(1)
    expect(await getNewInvites()).toHaveLength(1)

    // What a full device can't note is gone after a restart.
    for (const { k } of await queue.getAll()) await forgetSending(k)
    // Without the notes, the creation is found by comparing it with the server's invites.
    restart()
    await synchronise()
    expect(await getNewInvites()).toHaveLength(1)
    vi.restoreAllMocks()
    network.mockImplementation(answerNetwork)
    // Once the device takes data again, the run can finish what was left: it moves the audit to
    // the server's id and clears the queue without another creation.
    expect(await synchronise()).toEqual({ data: null })
    expect(await queue.getAll()).toEqual([])
    expect(await getNewInvites()).toHaveLength(1)
  })
})

test('a run that breaks off goes on where it stopped', async () => {
  device.onLine = false
  for (const { id } of [cleaning, fireSafety, largeRound]) await answer(id)
  device.onLine = true
  onAnswer('POST /auditinvites', () => {
    // The reply to the first answer still arrives, and from then on nothing gets through. Of three
    // entries one is done, and the next run sends just the other two.
    network.mockRejectedValue(new TypeError('Failed to fetch'))
  })
  expect(await synchronise()).toHaveProperty('error')
  expect(await queue.getAll()).toHaveLength(2)
  network.mockImplementation(answerNetwork)
  expect(await synchronise()).toEqual({ data: null })
  expect(await callsOf('POST /v1/auditinvites')).toHaveLength(3)
})

describe('while a new audit is on its way', () => {
  const during = async (act: (id: string) => unknown) => {
    device.onLine = false
    const id = await create()
    // The empty `attachments_b` isn't kept: the form that is read back later comes without it.
    await enter(id, { question: 'half-way', attachments_a: ['photo'], attachments_b: [] })
    device.onLine = true
    // The server has created the audit by now, but the client still knows it under its local id,
    // which is what `act` gets. The same run has to send what it adds.
    onAnswer('POST /auditinvite', () => act(id))
    expect(await synchronise()).toEqual({ data: null })
    expect(await queue.getAll()).toEqual([])
    const [invite, ...others] = await getNewInvites()
    expect(others).toEqual([])
    return { id, invite: invite! }
  }

  test('its half-filled form goes on under the id of the server, also where it is still open', async () => {
    const { id, invite } = await during(() => undefined)
    expect(await readDraft(invite.id)).toEqual({ question: 'half-way', attachments_a: ['photo'] })
    // An open page goes on using the local id, so reading and writing under it must lead to the
    // form under the server's id.
    expect(await readFiles(id, 'attachments_a')).toEqual(['photo'])
    await enter(id, { attachments_a: [] })
    expect(await readFiles(id, 'attachments_a')).toEqual([])
    await enter(id, { question: 'further' })
    expect(await readDraft(invite.id)).toEqual({ question: 'further' })
    expect(await store.dispatch(endpoints.getAuditSurvey.initiate(id)).unwrap()).toMatchObject({
      inviteId: invite.id,
      workOrderNumber: invite.workOrderNumber,
    })
  })

  test.each([
    ['answer', answer, { state: COMPLETED }],
    ['cancel', cancel, { state: CANCELLED }],
    ['new location', move, { state: OPEN, workOrderLocation: 'Forge, cellar' }],
  ])('its %s follows as one of the server’s audit', async (_, act, expected) => {
    // For a new location, `adopt` compares the queued creation with the one that was sent and
    // turns the difference into a PATCH under the server's id.
    const { invite } = await during(act)
    expect(invite).toMatchObject(expected)
  })
})

test('an audit begun without a connection stays readable when another site has emptied the lists', async () => {
  await synchronise()
  device.onLine = false
  const id = await create()
  // The lists of audits and locations are gone with this. The names and questions shown below must
  // come from what was stored with the queued creation.
  await CacheService.getInstance().flush()
  const [invite] = await store.dispatch(endpoints.getLocalInvites.initiate()).unwrap()
  expect(invite).toMatchObject({ id, auditName: audits[0]!.name, workOrderLocation: locations[0]!.name })
  const survey = await store.dispatch(endpoints.getAuditSurvey.initiate(id)).unwrap()
  expect(survey.questions).toHaveLength(audits[0]!.questions.length)

  device.onLine = true
  expect(await synchronise()).toEqual({ data: null })
  const [call] = await callsOf('POST /v1/auditinvites/auditinvite')
  // What was queued for display must not be sent along.
  expect(JSON.parse(call!.body)).toEqual(newAudit)
})

test('a new location that waits goes out before the answer that is sent at once', async () => {
  device.onLine = false
  await move(cleaning.id)
  device.onLine = true
  await answer(cleaning.id)
  expect(await queue.getAll()).toEqual([])
  expect((await getInvites())[0]).toMatchObject({ state: COMPLETED, workOrderLocation: 'Forge, cellar' })
})

describe('a phone that dies before it has put away a sent creation', () => {
  async function createAndDie() {
    device.onLine = false
    const id = await create()
    device.onLine = true
    // `adopt` makes this call after the server has created the audit, so the run breaks off with
    // the creation still queued and noted as unanswered.
    vi.spyOn(queue, 'changeValue').mockRejectedValueOnce(new Error('The phone is dead'))
    const result = await synchronise()
    restart()
    return { id, result }
  }

  test('doesn’t send it again', async () => {
    expect((await createAndDie()).result).toHaveProperty('error')
    // The run finds the audit among the moved ids or the server's invites, and adopts it instead
    // of creating it.
    expect(await synchronise()).toEqual({ data: null })
    expect(await queue.getAll()).toEqual([])
    expect(await getNewInvites()).toHaveLength(1)
  })

  test('sends its new location before its answer', async () => {
    const { id } = await createAndDie()
    device.onLine = false
    await move(id)
    // Under a key that comes before that of the creation.
    const url = `${API_HOST}/api/mobile/v1/auditinvites`
    // If the run followed the order of the keys, it would send the answer first, and the move
    // would then come to a completed audit.
    await queue.setValue('0', { url, method: 'post', data: toAnswer(id) })
    device.onLine = true
    expect(await synchronise()).toEqual({ data: null })
    expect(await queue.getAll()).toEqual([])
    expect(await getNewInvites()).toMatchObject([{ state: COMPLETED, workOrderLocation: 'Forge, cellar' }])
  })
})

test('a newer change that the server takes leaves nothing older to send', async () => {
  device.onLine = false
  await move(cleaning.id)
  await answer(cleaning.id, { auditName: 'older' })
  device.onLine = true
  const location = { ...forge, locationId: locations[1]!.id, workOrderLocation: 'newer' }
  // When the server takes this, the older location has to leave the queue. Otherwise the answer
  // below, which sends waiting changes first, would move the audit back to the forge.
  await store.dispatch(endpoints.updateAuditInviteState.initiate({ id: cleaning.id, location }))
  await answer(cleaning.id)
  expect(await queue.getAll()).toEqual([])
  expect((await getInvites())[0]).toMatchObject({ state: COMPLETED, workOrderLocation: 'newer' })
})

test('what the server has accepted counts offline too', async () => {
  await synchronise()
  const id = await create()
  await answer(cleaning.id)
  await cancel(fireSafety.id)
  device.onLine = false
  const list = await readList()
  const stateOf = (wanted: string) => list.find(invite => invite.id === wanted)?.state
  expect([cleaning.id, fireSafety.id, id].map(stateOf)).toEqual([COMPLETED, CANCELLED, OPEN])
  const { response } = await store.dispatch(endpoints.getAuditSurvey.initiate(cleaning.id)).unwrap()
  // Name and size of a file are kept once the answer is sent, its contents aren't. An answer that
  // still waits keeps them.
  expect(response?.responses[0]).toMatchObject({ response: 'Yes', attachments: [{ name: 'a.png', size: 3 }] })
  expect(JSON.stringify(response)).not.toContain('base64')
})

test('the next user of the device sends nothing of the last one', async () => {
  device.onLine = false
  await create()
  await answer(await create({ ...newAudit, locationId: locations[1]!.id }))
  device.onLine = true
  // Empties the stores in the middle of a run, as when the user changes. After that the run must
  // not write an entry back to the queue. `sendCreation` also looks at the queue again right
  // before sending, and gives up an entry that has gone.
  onAnswer('POST /auditinvite', () => Promise.all(stores.map(kept => kept.flush())))
  await synchronise()
  expect(await queue.getAll()).toEqual([])
})

test('an answer whose user signs out before it is sent does not go out in the next one’s name', async () => {
  // As the answer has a photo, a small call first checks the connection.
  onAnswer('GET /streams', () => store.dispatch(auditsApi.util.resetApiState()))
  await answer(cleaning.id)
  // The aborted mutation doesn't wait for what it has begun.
  await sleep(100)
  expect(await callsOf('POST /v1/auditinvites')).toEqual([])
})

describe('reading', () => {
  test('goes on from the device while a connected phone gets no answer, and takes in one that comes late', async () => {
    await synchronise()
    let comeBack = () => {}
    const signal = new Promise<void>(resolve => (comeBack = resolve))
    network.mockImplementation(async (address, init) => {
      await signal
      return answerNetwork(address, init)
    })
    const list = store.dispatch(endpoints.getAuditInvites.initiate())
    const survey = store.dispatch(endpoints.getAuditSurvey.initiate(cleaning.id))
    const getList = () => endpoints.getAuditInvites.select()(store.getState())
    const getSurvey = () => endpoints.getAuditSurvey.select(cleaning.id)(store.getState())
    // The stored list appears before the request is over, but after a wait, hence the longer
    // timeout. `list` and `survey` themselves resolve later, with the server's answer.
    await expect.poll(() => getList().data, { timeout: 5000 }).toHaveLength(auditInvites.length)
    await expect
      .poll(() => getSurvey().data?.questions.map(({ order }) => order))
      .toEqual([200, 300, 400, 500, 550])
    expect([getList().status, getSurvey().status]).toEqual(['fulfilled', 'fulfilled'])

    // Goes past the held-back network. The late reply therefore has one invite more than the
    // stored list, which shows that it has been taken in.
    await askServer('/auditinvite', newAudit)
    comeBack()
    expect((await list).data).toHaveLength(auditInvites.length + 1)
    expect(getList().data).toHaveLength(auditInvites.length + 1)
    expect((await survey).data).toMatchObject({ state: OPEN })
  }, 15_000)

  test.each([
    ['locations', 404],
    [crypto.randomUUID(), 404],
  ])('/audits/%s finds no audit', async (id, status) => {
    expect(await store.dispatch(endpoints.getAuditSurvey.initiate(id))).toMatchObject({ error: { status } })
  })

  test('puts the questions of an audit in order, whatever is missing in them', async () => {
    // Covers what can be broken in a question: one is null, one is there twice, and choices are
    // null, empty or repeated. Sorting by `order` puts 100 before 200.
    const shop = {
      id: 'shop',
      questionType: 2,
      order: 200,
      text: 'What?',
      choices: ['Soap', null, '', 'Soap'],
    }
    const name = { id: 'name', questionType: 3, order: 100, text: null, choices: null }
    const survey = { auditId: 'any', questions: [null, shop, name, shop] }
    network.mockImplementation((address, init) =>
      isCall(`GET /${cleaning.id}`, address, init?.method)
        ? Promise.resolve(Response.json(survey))
        : answerNetwork(address, init),
    )
    expect(await store.dispatch(endpoints.getAuditSurvey.initiate(cleaning.id)).unwrap()).toMatchObject({
      questions: [
        { ...name, text: '', choices: [] },
        { ...shop, choices: ['Soap'] },
      ],
    })
  })

  test('an audit whose questions are missing has not arrived', async () => {
    const read = () => store.dispatch(endpoints.getAuditSurvey.initiate(cleaning.id, { forceRefetch: true }))
    await addFault({
      call: `GET /v1/auditinvites/${cleaning.id}`,
      status: 200,
      body: { auditId: 'any', questions: null },
    })
    // Counts as a call without an answer, although the status was 200: a survey without questions
    // can't be filled in.
    expect(await read()).toMatchObject({ isError: true, error: { status: undefined } })
    await synchronise()
    expect((await read()).data?.questions).toHaveLength(5)
  })

  test('shows the questions as the user was answering them, and offers those that the office has added since', async () => {
    await synchronise()
    const survey = toSurvey(cleaning)
    const [first, ...others] = survey.questions
    const reworded = { ...first!, text: 'Is it clean?' }
    const added = { ...first!, id: 'added', text: 'Is the bin empty?' }
    const begun = { ...survey, questions: [reworded, added] }
    const draft = { inviteId: cleaning.id, survey: begun, changedAt: Date.now(), isEmpty: false }
    await writeDraft(draft, { [added.id]: 'Yes' })
    device.onLine = false
    const shown = await store.dispatch(endpoints.getAuditSurvey.initiate(cleaning.id)).unwrap()
    expect(shown.questions).toEqual([reworded, added])
    // The two questions of the form plus the four others of the server's five: 2 + 4 = 6. The
    // reworded one takes the place of the server's question with the same id.
    expect(shown.newestQuestions).toHaveLength(survey.questions.length + 1)
    expect(shown.newestQuestions).toEqual(expect.arrayContaining([reworded, added, ...others]))
  })

  test('shows an answer that waits with its files', async () => {
    await synchronise()
    device.onLine = false
    await answer(cleaning.id)
    const survey = await store.dispatch(endpoints.getAuditSurvey.initiate(cleaning.id)).unwrap()
    expect(survey).toMatchObject({ state: COMPLETED, response: { responses: toAnswer('').responses } })
    expect((await readList())[0]).toMatchObject({ state: COMPLETED, isUnsynchronised: true })
  })
})
