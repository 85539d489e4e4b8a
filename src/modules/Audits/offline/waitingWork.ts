import { OfflineQueueService, type OfflineQueueEntry } from '@/services/OfflineQueueService'
import { endpoints } from '../api/endpoints'
import type {
  Audit,
  AuditInvite,
  AuditLocation,
  AuditSurvey,
  AuditSurveyResponse,
  CreateAuditRequest,
  InviteChange,
  WorkKind,
} from '../types/Audits'
import { type DraftOutline, isNewer, readDraftOutlines } from './drafts'
import { getMovedInvites, type MovedInvites } from './movedInvites'
import { getRefused } from './refusals'

interface QueuedItem<Data> {
  /** Its key in the offline queue. */
  key: string
  /** Without the contents of its files. */
  data: Data
  /** The server did not take it: it is up to the user again. */
  isRefused: boolean
}

/** The data with which a new audit is shown. It is stored with it, as a site switch clears the lists. */
export interface CreationContext {
  audit?: Audit
  location?: AuditLocation
}

/** All that the device has for one invite and the server has not. */
export interface WaitingWork {
  inviteId: string
  creation?: QueuedItem<CreateAuditRequest>
  context?: CreationContext
  /** The oldest first. */
  changes: QueuedItem<InviteChange>[]
  /** The newest first; only that one counts. */
  answers: QueuedItem<AuditSurveyResponse>[]
  /** The half-filled form. If it is newer than the queued answers, none of them is sent until the user submits it. */
  draft?: DraftOutline
  /** The audit as it was when the user answered it. */
  survey?: AuditSurvey
}

type QueuedEntries = { k: string; v: OfflineQueueEntry }[]

// Only the paths count: the gateway may have moved to another host since the work was queued.
export const isCreation = ({ method, url }: OfflineQueueEntry) =>
  method === 'post' && url.includes(endpoints.createAudit)

/** Whether the audit only exists on this device. */
export async function isWaitingCreation(inviteId: string) {
  const entry = await OfflineQueueService.getInstance().getValue(inviteId)
  return entry !== undefined && isCreation(entry)
}

const isAnswer = ({ method, url }: OfflineQueueEntry) =>
  method === 'post' && url.endsWith(endpoints.createAuditSurveyResponse)

const isChange = ({ method, url }: OfflineQueueEntry) =>
  method === 'patch' && url.includes(endpoints.getAuditInvites)

/** The answer that the next run sends. */
export function getNextAnswer({ answers: [newest], draft }: WaitingWork) {
  return newest && !(draft && isNewer(draft, newest.data)) ? newest : undefined
}

/** Whether the answer is given, as far as the user is concerned. */
export const isAnswered = (work: WaitingWork) => getNextAnswer(work)?.isRefused === false

function getKind({ creation, changes, answers }: WaitingWork): WorkKind | undefined {
  if (creation) return 'new audit'
  if (answers.length > 0) return 'answer'
  if (changes.length === 0) return undefined
  return joinChanges(changes).state === undefined ? 'new location' : 'cancellation'
}

/** Whether there is more than a half-filled form. */
export const isQueued = (work: WaitingWork) => getKind(work) !== undefined

/** What waits, if the server has refused any of it. */
export function getRefusedKind(work: WaitingWork) {
  const entries = [work.creation, ...work.changes, work.answers[0]]
  return entries.some(entry => entry?.isRefused) ? getKind(work) : undefined
}

const byNewest = (a: QueuedItem<AuditSurveyResponse>, b: QueuedItem<AuditSurveyResponse>) =>
  Date.parse(b.data.responseDate) - Date.parse(a.data.responseDate)

/** Groups the queue and the drafts by invite, under the server's id if there is one. */
function arrange(entries: QueuedEntries, drafts: DraftOutline[], moved: MovedInvites, refused: Set<string>) {
  const arranged = new Map<string, WaitingWork>()
  const workOn = (inviteId: string) => {
    const work = arranged.get(inviteId) ?? { inviteId, changes: [], answers: [] }
    arranged.set(inviteId, work)
    return work
  }
  const toCurrentId = (inviteId: string) => moved[inviteId] ?? inviteId

  for (const { k: key, v: entry } of entries) {
    const [data, isRefused] = [entry.data as never, refused.has(key)]
    if (isCreation(entry)) {
      const context = entry.context as CreationContext | undefined
      Object.assign(workOn(key), { creation: { key, data, isRefused }, context })
    } else if (isAnswer(entry)) {
      const answer: QueuedItem<AuditSurveyResponse> = { key, data, isRefused }
      const work = workOn(toCurrentId(answer.data.inviteId))
      work.answers.push(answer)
      work.survey ??= entry.context as AuditSurvey | undefined
    } else if (isChange(entry)) {
      const { changes } = workOn(toCurrentId(key))
      const change = { key, data, isRefused }
      // Changes under the local id are older than those under the server's.
      if (moved[key]) changes.unshift(change)
      else changes.push(change)
    }
  }
  for (const draft of drafts)
    Object.assign(workOn(toCurrentId(draft.inviteId)), { draft, survey: draft.survey })
  for (const { answers } of arranged.values()) answers.sort(byNewest)
  return arranged
}

/** Everything that waits on the device, without the contents of files. */
export async function readWaitingWork() {
  const entries = OfflineQueueService.getInstance().getAll()
  return arrange(...(await Promise.all([entries, readDraftOutlines(), getMovedInvites(), getRefused()])))
}

/** Merges the changes into one. Later values replace earlier ones. */
export const joinChanges = (changes: QueuedItem<InviteChange>[]) =>
  Object.assign({}, ...changes.map(({ data }) => data)) as InviteChange

/** The members of an invite that its changes set, without refused ones. */
export const getShownChanges = ({ changes }: Pick<WaitingWork, 'changes'>) =>
  toInviteChanges(joinChanges(changes.filter(change => !change.isRefused)))

/** The members of an invite that the change sets. */
export function toInviteChanges({ state, location }: InviteChange): Partial<AuditInvite> {
  const { workOrderId: _workOrderId, ...place } = location ?? {}
  return state === undefined ? place : { ...place, state }
}

/** An answer with the contents of its files. */
export async function readAnswer(key: string) {
  const entry = await OfflineQueueService.getInstance().getValue(key)
  return entry?.data as AuditSurveyResponse | undefined
}

/** Removes entries that have been sent, unless they have changed meanwhile. */
export async function removeArrived(entries: Pick<QueuedItem<unknown>, 'key' | 'data'>[]) {
  for (const { key, data } of entries) {
    const sent = JSON.stringify(data)
    await OfflineQueueService.getInstance().changeValue(key, entry =>
      entry && JSON.stringify(entry.data) !== sent ? entry : undefined,
    )
  }
}

export const removeEntries = (entries: Pick<QueuedItem<unknown>, 'key'>[]) =>
  Promise.all(entries.map(({ key }) => OfflineQueueService.getInstance().remove(key)))

export const hasWaitingWork = async () => (await OfflineQueueService.getInstance().getAll()).length > 0
