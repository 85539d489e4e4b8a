import { bridge } from '@/native'
import { endpoints } from '../api/endpoints'
import { readKeptList } from '../offline/keptLists'
import { hasWaitingWork } from '../offline/waitingWork'
import { AuditStatus, type AuditInvite } from '../types/audits'

const TWO_DAYS = 172_800_000

const UNSYNCHRONISED = {
  id: 148_621_353,
  body: 'You still have unsynchronised audits, click here to synchronise them',
}
const OVERDUE = {
  id: 148_621_354,
  body: 'You still have unsubmitted audits, click here to submit them as soon as possible',
}
const shared = { title: 'Audits', data: { regardingEntity: 'Audit' }, repeatsDaily: true }

async function hasOverdueAudits() {
  const invites = (await readKeptList<AuditInvite>(endpoints.getAuditInvites)) ?? []
  return invites.some(
    ({ state, dueDate }) => state === AuditStatus.OPEN && Date.parse(dueDate) + TWO_DAYS < Date.now(),
  )
}

/** Reminds the user every day of audits that are not sent or overdue, for as long as there are any. */
export async function auditNotifications() {
  const reasons = [
    { reminder: UNSYNCHRONISED, isThere: await hasWaitingWork() },
    { reminder: OVERDUE, isThere: await hasOverdueAudits() },
  ]
  const pending = await bridge.localNotifications.pending()
  const missing = reasons.filter(({ reminder, isThere }) => isThere && !pending.includes(reminder.id))
  const groundless = reasons.filter(({ isThere }) => !isThere)

  if (missing.length > 0)
    await bridge.localNotifications.schedule(missing.map(({ reminder }) => ({ ...reminder, ...shared })))
  // Also those that are not pending: on Android they ring on all the same.
  if (groundless.length > 0)
    await bridge.localNotifications.cancel(groundless.map(({ reminder }) => reminder.id))
}
