import { device } from '@/api/testing/device'
import { addFault, API_HOST, callsOf, network, openNewWorld } from '@/api/testing/gateway'
import { signIn } from '@/api/testing/signIn'
import { afterEach, beforeEach, describe, expect, test, vi } from 'vitest'
import { AuditStateCacheService } from '@/services/AuditStateCacheService'
import { CacheService } from '@/services/CacheService'
import { OfflineQueueService } from '@/services/OfflineQueueService'
import { createAppStore } from '@/store/createAppStore'
import { auditsApi } from '../api/auditsApi'
import { assets, auditInvites, audits, locations } from '../mocks/bodies'
import {
  AuditStatus,
  type AuditInvite,
  type AuditSurveyResponse,
  type CreateAuditRequest,
} from '../types/Audits'
import { readDraft, writeDraft } from './drafts'

const { endpoints } = auditsApi
const { OPEN, COMPLETED, CANCELLED } = AuditStatus
const stores = [OfflineQueueService, AuditStateCacheService, CacheService].map(service =>
  service.getInstance(),
)
const queue = OfflineQueueService.getInstance()
const [cleaning, fireSafety, largeRound] = auditInvites as [AuditInvite, AuditInvite, AuditInvite]
const answerNetwork = network.getMockImplementation()!
let store: ReturnType<typeof createAppStore>

beforeEach(async () => {
  device.onLine = true
  openNewWorld()
  vi.spyOn(console, 'error').mockImplementation(() => undefined)
  store = createAppStore()
  await Promise.all(stores.map(kept => kept.flush()))
  await signIn()
})
afterEach(() => {
  network.mockImplementation(answerNetwork)
  vi.restoreAllMocks()
  network.mockImplementation(answerNetwork)
})

const isCall = (call: string, address: string, method = 'GET') => {
  const [wantedMethod, path] = call.split(' ')
  return method === wantedMethod && new URL(address).pathname.endsWith(path!)
}

/** Does something while the next such call is under way, or loses its answer by throwing. */
function onAnswer(call: string, act: () => unknown) {
  network.mockImplementation(async (address, init) => {
    const answer = await answerNetwork(address, init)
    if (isCall(call, address, init?.method)) {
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

/** The client after a restart: only what the device keeps is left. */
const restart = () => {
  store = createAppStore()
  store.dispatch(auditsApi.util.resetApiState())
}

const getInvites = async () => {
  const address = `${API_HOST}/api/mobile/v1/auditinvites?includeResponses=true&subscription-key=main-key`
  const headers = {
    authorization: `Bearer ${localStorage.getItem('accessToken')}`,
    'ocp-apim-subscription-key': 'main-key',
  }
  return (await (await answerNetwork(address, { headers })).json()) as AuditInvite[]
}
const getNewInvites = async () => (await getInvites()).slice(auditInvites.length)

const newAudit: CreateAuditRequest = {
  locationId: locations[0]!.id,
  auditId: cleaning.auditId!,
  isJointAudit: false,
  dueDate: '2026-03-05T14:07:09+01:00',
}
const create = async (request = newAudit) =>
  (await store.dispatch(endpoints.createAudit.initiate(request)).unwrap()).id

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

const readList = () =>
  store.dispatch(endpoints.getAuditInvites.initiate(undefined, { forceRefetch: true })).unwrap()

test('all that was done without a connection reaches the server once', async () => {
  device.onLine = false
  const withAnswer = await create()
  await answer(withAnswer)
  await create({ ...newAudit, auditId: fireSafety.auditId! })
  await cancel(await create({ ...newAudit, dueDate: '2026-03-06T08:00:00+01:00' }))
  await answer(cleaning.id, { responseDate: '2026-03-05T15:00:00+01:00', auditName: 'older' })
  await answer(cleaning.id, { responseDate: '2026-03-05T15:30:00+02:00', auditName: 'oldest' })
  await answer(cleaning.id, { responseDate: '2026-03-05T15:30:00+01:00', auditName: 'newest' })
  await move(cleaning.id)
  await cancel(fireSafety.id)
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

describe('a lost answer', () => {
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
    const id = await create({ ...newAudit, dueDate: '2026-03-05T14:08:00+01:00' })
    expect(await getNewInvites()).toEqual([expect.objectContaining({ id })])
  })

  test('to an answer is made up for when the user tries again, even from the cellar', async () => {
    loseAnswer('POST /auditinvites')
    expect(await answer(cleaning.id)).toHaveProperty('error')
    device.onLine = false
    expect(await answer(cleaning.id)).toEqual({ data: null })
    device.onLine = true
    expect(await synchronise()).toEqual({ data: null })
    expect(await callsOf('POST /v1/auditinvites')).toHaveLength(1)
  })
})

test('a refused entry stays, fails the run and blocks no other', async () => {
  device.onLine = false
  for (const { id } of [cleaning, fireSafety, largeRound]) await answer(id)
  device.onLine = true
  await addFault({ call: 'POST /v1/auditinvites', status: 400, times: 1 })
  expect(await synchronise()).toMatchObject({ error: { status: 400 } })
  expect(await queue.getAll()).toHaveLength(1)
  expect(await synchronise()).toEqual({ data: null })
  expect((await getInvites()).filter(({ state }) => state === COMPLETED)).toHaveLength(4)
})

test('a run that breaks off goes on where it stopped', async () => {
  device.onLine = false
  for (const { id } of [cleaning, fireSafety, largeRound]) await answer(id)
  device.onLine = true
  onAnswer('POST /auditinvites', () => {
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
    await writeDraft(id, { question: 'half-way' }, { attachments_question: [] })
    device.onLine = true
    onAnswer('POST /auditinvite', () => act(id))
    expect(await synchronise()).toEqual({ data: null })
    expect(await queue.getAll()).toEqual([])
    const [invite, ...others] = await getNewInvites()
    expect(others).toEqual([])
    return { id, invite: invite! }
  }

  test('its half-filled form goes on under the id of the server, also where it is still open', async () => {
    const { id, invite } = await during(() => undefined)
    expect(await readDraft(invite.id)).toEqual({ question: 'half-way' })
    await writeDraft(id, { question: 'further' }, {})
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
    const { invite } = await during(act)
    expect(invite).toMatchObject(expected)
  })
})

test('an answer to an audit that still waits takes it along at once when there is a connection', async () => {
  device.onLine = false
  const id = await create()
  device.onLine = true
  await answer(id)
  await expect.poll(() => queue.getAll()).toEqual([])
  expect(await getNewInvites()).toEqual([expect.objectContaining({ state: COMPLETED })])
})

test('a new location that waits goes out before the answer that is sent at once', async () => {
  device.onLine = false
  await move(cleaning.id)
  device.onLine = true
  await answer(cleaning.id)
  expect(await queue.getAll()).toEqual([])
  expect((await getInvites())[0]).toMatchObject({ state: COMPLETED, workOrderLocation: 'Forge, cellar' })
})

test('a phone that dies before it has put away a sent creation doesn’t send it again', async () => {
  device.onLine = false
  await create()
  device.onLine = true
  vi.spyOn(queue, 'changeValue').mockRejectedValueOnce(new Error('The phone is dead'))
  expect(await synchronise()).toHaveProperty('error')
  restart()
  expect(await synchronise()).toEqual({ data: null })
  expect(await queue.getAll()).toEqual([])
  expect(await getNewInvites()).toHaveLength(1)
})

test('a newer change that the server takes leaves nothing older to send', async () => {
  device.onLine = false
  await move(cleaning.id)
  await answer(cleaning.id, { auditName: 'older' })
  device.onLine = true
  const location = { ...forge, locationId: locations[1]!.id, workOrderLocation: 'newer' }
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
  expect(response?.responses[0]).toMatchObject({ response: 'Yes', attachments: [{ name: 'a.png', size: 3 }] })
  expect(JSON.stringify(response)).not.toContain('base64')
})

test('the next user of the device sends nothing of the last one', async () => {
  device.onLine = false
  await create()
  await answer(await create({ ...newAudit, locationId: locations[1]!.id }))
  device.onLine = true
  onAnswer('POST /auditinvite', () => Promise.all(stores.map(kept => kept.flush())))
  await synchronise()
  expect(await queue.getAll()).toEqual([])
})

describe('reading', () => {
  test('goes on from the device while a connected phone gets no answer', async () => {
    await synchronise()
    network.mockImplementation(() => new Promise(() => undefined))
    const [list, survey] = await Promise.all([
      readList(),
      store.dispatch(endpoints.getAuditSurvey.initiate(cleaning.id)).unwrap(),
    ])
    expect(list).toHaveLength(auditInvites.length)
    expect(survey.questions.map(({ order }) => order)).toEqual([200, 300, 400, 500, 550])
  })

  test.each([
    ['locations', 404],
    [crypto.randomUUID(), 404],
  ])('/audits/%s finds no audit', async (id, status) => {
    expect(await store.dispatch(endpoints.getAuditSurvey.initiate(id))).toMatchObject({ error: { status } })
  })

  test('puts the questions of an audit in order, whatever is missing in them', async () => {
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

  test('shows an answer that waits with its files', async () => {
    await synchronise()
    device.onLine = false
    await answer(cleaning.id)
    const survey = await store.dispatch(endpoints.getAuditSurvey.initiate(cleaning.id)).unwrap()
    expect(survey).toMatchObject({ state: COMPLETED, response: { responses: toAnswer('').responses } })
    expect((await readList())[0]).toMatchObject({ state: COMPLETED, isUnsynchronised: true })
  })
})
