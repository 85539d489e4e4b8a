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
import { getRefusedAnswers } from './refusedAnswers'

interface Waiting<Data> {
  /** Its key in the offline queue. */
  key: string
  /** Without the contents of its files. */
  data: Data
}

/** The data with which a new audit is shown. It is stored with it, as a site switch clears the lists. */
export interface CreationContext {
  audit?: Audit
  location?: AuditLocation
}

/** The queued work for one invite. */
export interface WaitingWork {
  inviteId: string
  creation?: CreateAuditRequest
  context?: CreationContext
  /** The oldest first. */
  changes: Waiting<InviteChange>[]
  /** The newest first; only that one counts. */
  answers: Waiting<AuditSurveyResponse>[]
  /** The server did not take that one: it is up to the user again. */
  isRefused: boolean
}

type QueuedEntries = { k: string; v: OfflineQueueEntry }[]

export const isCreation = ({ method, url }: OfflineQueueEntry) =>
  method === 'post' && url.startsWith(getAddress(endpoints.createAudit))

/** Whether the audit only exists on this device. */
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

/** Groups the queue by invite, under the server's id if there is one. */
function arrangeQueue(entries: QueuedEntries, moved: MovedInvites, refused: string[]) {
  const arranged = new Map<string, WaitingWork>()
  const workOn = (inviteId: string) => {
    const work = arranged.get(inviteId) ?? { inviteId, changes: [], answers: [], isRefused: false }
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
      // Changes under the local id are older than those under the server's.
      if (moved[key]) changes.unshift(change)
      else changes.push(change)
    }
  }
  for (const work of arranged.values()) {
    work.answers.sort(byNewest)
    const [newest] = work.answers
    work.isRefused = newest !== undefined && refused.includes(newest.key)
  }
  return arranged
}

/** All queued work, without the contents of files. */
export async function readWaitingWork() {
  const entries = OfflineQueueService.getInstance().getAll()
  return arrangeQueue(...(await Promise.all([entries, getMovedInvites(), getRefusedAnswers()])))
}

/** Merges the changes into one. Later values replace earlier ones. */
export const joinChanges = (changes: Waiting<InviteChange>[]) =>
  Object.assign({}, ...changes.map(({ data }) => data)) as InviteChange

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
