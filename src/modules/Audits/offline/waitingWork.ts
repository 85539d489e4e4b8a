import { OfflineQueueService, type OfflineQueueEntry } from '@/services/OfflineQueueService'
import { endpoints, getAddress } from '../api/endpoints'
import type {
  Audit,
  AuditInvite,
  AuditLocation,
  AuditSurveyResponse,
  CreateAuditRequest,
  InviteChange,
} from '../types/Audits'
import { getMovedInvites, type MovedInvites } from './movedInvites'

interface Waiting<Data> {
  /** Its key in the offline queue. */
  key: string
  /** Without the contents of its files. */
  data: Data
}

/** What a new audit is shown with; another site empties the lists that have it. */
export interface CreationContext {
  audit?: Audit
  location?: AuditLocation
}

/** What the device has to tell the server about one invite. */
export interface WaitingWork {
  inviteId: string
  creation?: CreateAuditRequest
  context?: CreationContext
  /** The oldest first. */
  changes: Waiting<InviteChange>[]
  /** The newest first; only that one counts. */
  answers: Waiting<AuditSurveyResponse>[]
}

type QueuedEntries = { k: string; v: OfflineQueueEntry }[]

export const isCreation = ({ method, url }: OfflineQueueEntry) =>
  method === 'post' && url.startsWith(getAddress(endpoints.createAudit))

/** Whether only this device knows the audit. */
export async function isWaitingCreation(inviteId: string) {
  const entry = await OfflineQueueService.getInstance().getValue(inviteId)
  return entry !== undefined && isCreation(entry)
}

const isAnswer = ({ method, url }: OfflineQueueEntry) =>
  method === 'post' && url === getAddress(endpoints.createAuditSurveyResponse)

const isChange = ({ method, url }: OfflineQueueEntry) =>
  method === 'patch' && url.startsWith(getAddress(endpoints.getAuditInvites))

const byNewest = (a: Waiting<AuditSurveyResponse>, b: Waiting<AuditSurveyResponse>) =>
  Date.parse(b.data.responseDate) - Date.parse(a.data.responseDate)

/** Sorts the queue by invite, each under the id that the server knows, as far as it has given one. */
function arrangeQueue(entries: QueuedEntries, moved: MovedInvites) {
  const arranged = new Map<string, WaitingWork>()
  const workOn = (inviteId: string) => {
    const work = arranged.get(inviteId) ?? { inviteId, changes: [], answers: [] }
    arranged.set(inviteId, work)
    return work
  }

  for (const { k: key, v: entry } of entries) {
    if (isCreation(entry)) {
      const { data: creation, context } = entry as { data: CreateAuditRequest; context?: CreationContext }
      Object.assign(workOn(key), { creation, context })
    } else if (isAnswer(entry)) {
      const data = entry.data as AuditSurveyResponse
      workOn(moved[data.inviteId] ?? data.inviteId).answers.push({ key, data })
    } else if (isChange(entry)) {
      const { changes } = workOn(moved[key] ?? key)
      const change = { key, data: entry.data as InviteChange }
      // What waits under the device's own id was there before the server gave another.
      if (moved[key]) changes.unshift(change)
      else changes.push(change)
    }
  }
  for (const { answers } of arranged.values()) answers.sort(byNewest)
  return arranged
}

/** All that waits, without the contents of its files. */
export async function readWaitingWork() {
  const [entries, moved] = await Promise.all([OfflineQueueService.getInstance().getAll(), getMovedInvites()])
  return arrangeQueue(entries, moved)
}

/** One change that carries all. */
export const joinChanges = (changes: Waiting<InviteChange>[]) =>
  Object.assign({}, ...changes.map(({ data }) => data)) as InviteChange

/** What the change makes of an invite. */
export function toInviteChanges({ state, location }: InviteChange): Partial<AuditInvite> {
  const { workOrderId: _workOrderId, ...place } = location ?? {}
  return state === undefined ? place : { ...place, state }
}

/** An answer with all its files. */
export async function readAnswer(key: string) {
  const entry = await OfflineQueueService.getInstance().getValue(key)
  return entry?.data as AuditSurveyResponse | undefined
}

/** Removes what has arrived; what was written anew meanwhile stays. */
export async function removeArrived(entries: Waiting<unknown>[]) {
  for (const { key, data } of entries) {
    const sent = JSON.stringify(data)
    await OfflineQueueService.getInstance().changeValue(key, entry =>
      entry && JSON.stringify(entry.data) !== sent ? entry : undefined,
    )
  }
}

export const removeEntries = (entries: Pick<Waiting<unknown>, 'key'>[]) =>
  Promise.all(entries.map(({ key }) => OfflineQueueService.getInstance().remove(key)))

export const hasWaitingWork = async () => (await OfflineQueueService.getInstance().getAll()).length > 0
