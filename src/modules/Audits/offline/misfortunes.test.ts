/*
 * Plays random days of a user whose network and phone fail, and checks that the server ends up
 * with what the user was told had succeeded. The wrapped network and the wrapped
 * IDBDatabase.transaction take their failures from fate, which the moments of a day change. live
 * performs sixty moments in a row and notes the expected result in KnownAudit. The test then mends
 * everything, synchronises once more and compares the server's list with those notes.
 */
import { device } from '@/api/testing/device'
import { network, openNewWorld } from '@/api/testing/gateway'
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
/**
 * The product stays below 2 ** 53, so the arithmetic is exact. Seed 0 first gives 1013904223 / 2
 * ** 32, about 0.236, which picks index 2 of the ten moments: 'synchronise'.
 */
function startAnew(seed: number) {
  let state = seed
  random = () => (state = (state * 1_664_525 + 1_013_904_223) % 2 ** 32) / 2 ** 32
}
const pick = <Item>(items: readonly Item[]) => items[Math.floor(random() * items.length)]!

/** The share of calls that get no answer, and the number of database transactions until the phone dies. */
const fate = { lossRate: 0, lifetime: Infinity, isDead: false }

// oxlint-disable-next-line typescript/unbound-method -- below it is called with its database
const beginTransaction = IDBDatabase.prototype.transaction
// A lifetime of 2 lets two more transactions begin; the third brings it to -1 and fails, as do
// later ones until switchOn.
IDBDatabase.prototype.transaction = function begin(...details) {
  fate.lifetime -= 1
  if (fate.lifetime < 0) fate.isDead = true
  if (fate.isDead) throw new Error('The phone is dead')
  return beginTransaction.apply(this, details)
}

const answerNetwork = network.getMockImplementation()!
// A call can be lost before the server sees it or after the server has acted on it, and the app
// can't tell which. At a rate of 0.4, 0.6 * 0.6 = 36% of the calls are answered.
network.mockImplementation(async (address, init) => {
  const isLostOnTheWay = random() < fate.lossRate
  if (!device.onLine || fate.isDead || isLostOnTheWay) throw new TypeError('Failed to fetch')
  const answer = await answerNetwork(address, init)
  if (random() < fate.lossRate) throw new TypeError('Failed to fetch')
  return answer
})

interface KnownAudit {
  id: string
  dueDate: string
  state: AuditStatus
  locationId: string
  /** An action that has failed, but may have reached the server. Like a user, the test can only retry it. */
  doubtful?: Action
}

const actions = ['answer', 'cancel', 'move'] as const
type Action = (typeof actions)[number]
let store: ReturnType<typeof createAppStore>

/**
 * The second makes the due date unique within a day. The test finds the audit by it, as a local id
 * may be replaced by the server's.
 */
async function create(second: number): Promise<KnownAudit | undefined> {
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
  audit.doubtful = error && action
  if (error) return
  if (action === 'move') audit.locationId = locationId
  else audit.state = action === 'answer' ? COMPLETED : CANCELLED
}

const synchronise = () => store.dispatch(endpoints.synchronise.initiate(undefined, { track: false }))

/**
 * A new store forgets what was in memory, as a restart does, while the databases keep their
 * contents.
 */
function switchOn() {
  Object.assign(fate, { lifetime: Infinity, isDead: false })
  store = createAppStore()
  store.dispatch(auditsApi.util.resetApiState())
}

const moments = [
  'create',
  'synchronise',
  'synchronise',
  'walk',
  'walk',
  'weather',
  'battery',
  ...actions,
] as const

/**
 * Synchronisations are not awaited at once, so they can overlap with later actions. Before a
 * restart they must have settled, or work begun on the dead phone would go on after it.
 */
async function live() {
  const audits: KnownAudit[] = []
  const runs: Promise<unknown>[] = []
  for (let second = 0; second < 60; second++) {
    if (fate.isDead) {
      await Promise.all(runs)
      switchOn()
    }
    const action = pick(moments)
    if (action === 'walk') device.onLine = !device.onLine
    else if (action === 'weather') fate.lossRate = pick([0, 0, 0.2, 0.4])
    else if (action === 'battery') fate.lifetime = Math.floor(random() * 40)
    else if (action === 'synchronise') runs.push(synchronise())
    else if (action === 'create') audits.push(...[(await create(second)) ?? []].flat())
    else {
      const open = audits.filter(
        ({ state, doubtful }) => state === OPEN && (!doubtful || doubtful === action),
      )
      if (open.length > 0) await act(action, pick(open), second)
    }
  }
  await Promise.all(runs)
  return audits
}

test.each(Array.from({ length: 40 }, (_, seed) => seed))(
  'whatever fails at whatever moment of day %i, the server has each audit once, as the user left it',
  async seed => {
    vi.spyOn(console, 'error').mockImplementation(() => undefined)
    // The phone has to work before the stores can be emptied. The seed is set last, so that
    // signing in takes no numbers from the day's sequence.
    Object.assign(device, { onLine: true })
    fate.lossRate = 0
    switchOn()
    openNewWorld()
    await Promise.all(stores.map(kept => kept.flush()))
    await signIn()
    startAnew(seed)
    const audits = await live()

    // A countdown from the last 'battery' may still be running, so the phone is switched on again
    // too.
    device.onLine = true
    fate.lossRate = 0
    switchOn()
    expect(await synchronise()).toEqual({ data: null })
    expect(await queue.getAll()).toEqual([])

    const listed = await store.dispatch(endpoints.getAuditInvites.initiate()).unwrap()
    // The audits that the server had at first lead its list. A repeated due date among the rest
    // would mean that one was created twice.
    const created = listed.slice(auditInvites.length)
    expect(new Set(created.map(({ dueDate }) => dueDate)).size).toBe(created.length)
    for (const { dueDate, state, locationId, doubtful } of audits) {
      const found = created.find(invite => invite.dueDate === dueDate)
      // An audit that was cancelled before it was sent never reached the server.
      if (doubtful || (state === CANCELLED && !found)) continue
      // An open or completed audit that is missing fails here, as undefined matches no object.
      expect(found).toMatchObject(state === CANCELLED ? { state } : { state, locationId })
    }
  },
)
