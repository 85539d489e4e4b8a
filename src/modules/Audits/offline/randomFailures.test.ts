/*
 * Plays sixty random steps of a user per seed against the mock gateway, while calls get lost, the
 * connection comes and goes and the database breaks off. `takeRandomSteps` returns what the user
 * was told about the audits whose creation succeeded, and the test compares that with the server's
 * list after one last undisturbed run. The patched `IDBDatabase` and `network` read their faults
 * from the shared `faults` object, which `restart` partly resets when it replaces the store.
 */
import { device } from '@/api/testing/device'
import { network, resetGateway } from '@/api/testing/gateway'
import { signIn } from '@/api/testing/signIn'
import { expect, test, vi } from 'vitest'
import { AuditStateCacheService } from '@/services/AuditStateCacheService'
import { CacheService } from '@/services/CacheService'
import { OfflineQueueService } from '@/services/OfflineQueueService'
import { createAppStore } from '@/store/createAppStore'
import { auditsApi } from '../api/auditsApi'
import { auditInvites, locations } from '../mocks/bodies'
import { AuditStatus } from '../types/Audits'

const { endpoints } = auditsApi
const { OPEN, COMPLETED, CANCELLED } = AuditStatus
const queue = OfflineQueueService.getInstance()
const stores = [queue, AuditStateCacheService.getInstance(), CacheService.getInstance()]

/** Pseudo-random: the same seed repeats the same run. */
let random = Math.random
function seedRandom(seed: number) {
  let state = seed
  // The state stays below 2 ** 32, so the product stays below 2 ** 53 and is computed exactly.
  // Seed 0 gives 1_013_904_223 / 2 ** 32 first, about 0.236.
  random = () => (state = (state * 1_664_525 + 1_013_904_223) % 2 ** 32) / 2 ** 32
}
const pick = <Item>(items: readonly Item[]) => items[Math.floor(random() * items.length)]!

/** The share of calls that get no answer, and the number of database transactions until the app crashes. */
const faults = { lossRate: 0, transactionsLeft: Infinity, hasCrashed: false }

// oxlint-disable-next-line typescript/unbound-method -- below it is called with its database
const beginTransaction = IDBDatabase.prototype.transaction
IDBDatabase.prototype.transaction = function begin(...details) {
  faults.transactionsLeft -= 1
  // With 2 left, two transactions pass and the third brings the count to -1. From then on each one
  // throws until `restart`, as in an app that is gone.
  if (faults.transactionsLeft < 0) faults.hasCrashed = true
  if (faults.hasCrashed) throw new Error('The app has crashed')
  return beginTransaction.apply(this, details)
}

const answerNetwork = network.getMockImplementation()!
network.mockImplementation(async (address, init) => {
  const isRequestLost = random() < faults.lossRate
  if (!device.onLine || faults.hasCrashed || isRequestLost) throw new TypeError('Failed to fetch')
  const answer = await answerNetwork(address, init)
  // Here the server has already carried the call out, unlike in the case above. At a rate of 0.4,
  // 0.4 + 0.6 × 0.4 = 64 % of the calls fail while connected.
  if (random() < faults.lossRate) throw new TypeError('Failed to fetch')
  return answer
})

interface KnownAudit {
  id: string
  dueDate: string
  state: AuditStatus
  locationId: string
  /** An action that has failed, but may have reached the server. Like a user, the test can only retry it. */
  unanswered?: Action
}

const actions = ['answer', 'cancel', 'move'] as const
type Action = (typeof actions)[number]
let store: ReturnType<typeof createAppStore>

async function create(second: number): Promise<KnownAudit | undefined> {
  // The second of the step makes the due date unique within a run, so it identifies the audit even
  // where local and server ids differ.
  const dueDate = new Date(Date.UTC(2026, 0, 1, 8, 0, second)).toISOString()
  const locationId = locations[0]!.id
  const participants = { isJointAudit: true, jointAuditParticipants: dueDate }
  const request = { locationId, auditId: auditInvites[0]!.auditId!, ...participants, dueDate }
  const { data } = await store.dispatch(endpoints.createAudit.initiate(request))
  return data && { id: data.id, dueDate, state: OPEN, locationId }
}

async function act(action: Action, audit: KnownAudit, second: number) {
  const { id } = audit
  const { id: locationId, name } = pick(locations)
  const location = { locationId, workOrderLocation: name, assetId: '', assetName: '' }
  const responseDate = new Date(Date.UTC(2026, 0, 1, 9, 0, second)).toISOString()
  const answer = { responseDate, auditId: 'any', inviteId: id, auditName: 'any', responses: [] }
  const { error } = await {
    answer: () => store.dispatch(endpoints.createAuditSurveyResponse.initiate(answer)),
    cancel: () => store.dispatch(endpoints.updateAuditInviteState.initiate({ id, state: CANCELLED })),
    move: () => store.dispatch(endpoints.updateAuditInviteState.initiate({ id, location })),
  }[action]()
  // Success also clears what an earlier failed attempt left here; after a failure the expected
  // state stays as it was.
  audit.unanswered = error && action
  if (error) return
  if (action === 'move') audit.locationId = locationId
  else audit.state = action === 'answer' ? COMPLETED : CANCELLED
}

const synchronise = () => store.dispatch(endpoints.synchronise.initiate(undefined, { track: false }))

function restart() {
  Object.assign(faults, { transactionsLeft: Infinity, hasCrashed: false })
  store = createAppStore()
  store.dispatch(auditsApi.util.resetApiState())
}

/**
 * Repeated names are drawn more often: on average a run starts in 2 of 10 steps, a cancellation is
 * chosen in 1 of 10.
 */
const steps = [
  'create',
  'synchronise',
  'synchronise',
  'toggle connection',
  'toggle connection',
  'change loss rate',
  'schedule crash',
  ...actions,
] as const

async function takeRandomSteps() {
  const audits: KnownAudit[] = []
  const runs: Promise<unknown>[] = []
  for (let second = 0; second < 60; second++) {
    if (faults.hasCrashed) {
      // Runs of the crashed app have to end first: `restart` lifts the crash, and they could then
      // go on writing next to the new store.
      await Promise.all(runs)
      restart()
    }
    const action = pick(steps)
    if (action === 'toggle connection') device.onLine = !device.onLine
    else if (action === 'change loss rate') faults.lossRate = pick([0, 0, 0.2, 0.4])
    else if (action === 'schedule crash') faults.transactionsLeft = Math.floor(random() * 40)
    else if (action === 'synchronise') runs.push(synchronise())
    else if (action === 'create') audits.push(...[(await create(second)) ?? []].flat())
    else {
      // After a failed cancellation, for example, the audit may already be cancelled on the
      // server, so an answer would have no predictable outcome.
      const open = audits.filter(
        ({ state, unanswered }) => state === OPEN && (!unanswered || unanswered === action),
      )
      if (open.length > 0) await act(action, pick(open), second)
    }
  }
  await Promise.all(runs)
  return audits
}

test.each(Array.from({ length: 40 }, (_, seed) => seed))(
  'after random failures (seed %i) the server has each audit once, as the user left it',
  async seed => {
    vi.spyOn(console, 'error').mockImplementation(() => undefined)
    Object.assign(device, { onLine: true })
    faults.lossRate = 0
    // Lifts a crash that the previous seed may have left, as flushing the stores needs
    // transactions.
    restart()
    resetGateway()
    await Promise.all(stores.map(kept => kept.flush()))
    await signIn()
    // Seeded after signing in, because calls to the gateway draw random numbers too.
    seedRandom(seed)
    const audits = await takeRandomSteps()

    device.onLine = true
    faults.lossRate = 0
    restart()
    expect(await synchronise()).toEqual({ data: null })
    expect(await queue.getAll()).toEqual([])

    const listed = await store.dispatch(endpoints.getAuditInvites.initiate()).unwrap()
    const created = listed.slice(auditInvites.length)
    // Two audits with one due date would mean that a creation was carried out twice.
    expect(new Set(created.map(({ dueDate }) => dueDate)).size).toBe(created.length)
    for (const { dueDate, state, locationId, unanswered } of audits) {
      const found = created.find(invite => invite.dueDate === dueDate)
      // An audit that was cancelled before it was sent never reached the server.
      if (unanswered || (state === CANCELLED && !found)) continue
      expect(found).toMatchObject(state === CANCELLED ? { state } : { state, locationId })
    }
  },
)
