/*
 * Keeps two daily reminders on the device in line with the state of the audits: one for work that
 * waits to be sent, one for open audits long overdue. Each time the app is paused, the wanted
 * reminders are compared with those already pending, and only the difference is scheduled or
 * cancelled.
 */
import { bridge } from '@/native'
import { logError } from '@/telemetry/logError'
import { endpoints } from '../api/endpoints'
import { readKeptList } from '../offline/keptLists'
import { hasWaitingWork } from '../offline/waitingWork'
import { AuditStatus, type AuditInvite } from '../types/Audits'

const TWO_DAYS = 172_800_000

/**
 * The ids link a reminder to its pending copy on the device. With a changed id, a copy scheduled
 * earlier would be neither recognised nor cancelled.
 */
const UNSYNCHRONISED = {
  id: 148_621_353,
  body: 'You still have unsynchronised audits, click here to synchronise them',
}
const OVERDUE = {
  id: 148_621_354,
  body: 'You still have unsubmitted audits, click here to submit them as soon as possible',
}
const shared = { title: 'Audits', data: { regardingEntity: 'Audit' }, repeatsDaily: true }

const log = (text: string, ...details: unknown[]) => console.log(`[AUDIT NOTIFICATIONS] ${text}`, ...details)

/**
 * Reads the list kept on the device, so it works offline; without a list nothing is overdue. An
 * audit due 72 hours ago counts, one due 24 hours ago doesn't. An unreadable date parses to NaN,
 * for which the comparison is false.
 */
async function findOverdueAudits() {
  const invites = (await readKeptList<AuditInvite>(endpoints.getAuditInvites)) ?? []
  return invites
    .filter(({ state, dueDate }) => state === AuditStatus.OPEN && Date.parse(dueDate) + TWO_DAYS < Date.now())
    .map(({ id }) => id)
}

/** Schedules daily reminders of unsent and overdue audits, and cancels those that are no longer needed. */
export async function updateReminders() {
  log('State changed to not active')
  const pending = await bridge.localNotifications.pending()
  const openAuditInvites = await findOverdueAudits()
  const reasons = [
    {
      reminder: UNSYNCHRONISED,
      isThere: await hasWaitingWork(),
      found: 'Pending audits found',
      details: pending,
      gone: 'no audits found',
    },
    {
      reminder: OVERDUE,
      isThere: openAuditInvites.length > 0,
      found: 'Found open audit for more than the defined time',
      details: { openAuditInvites, numberOfAudit: openAuditInvites.length },
      gone: 'no open audits for more than 2 days',
    },
  ]
  // A reminder that is already pending is left alone, as it repeats daily by itself.
  const missing = reasons.filter(({ reminder, isThere }) => isThere && !pending.includes(reminder.id))
  // Example: the first id is pending but no work waits, so that reminder is cancelled here.
  const groundless = reasons.filter(({ reminder, isThere }) => !isThere && pending.includes(reminder.id))

  for (const { found, details } of missing) log(found, details)
  if (missing.length > 0)
    await bridge.localNotifications.schedule(missing.map(({ reminder }) => ({ ...reminder, ...shared })))
  for (const { gone } of groundless) log(`Cancel pending notifications due to ${gone}`)
  if (groundless.length > 0)
    await bridge.localNotifications.cancel(groundless.map(({ reminder }) => reminder.id))
}

/** Updates the reminders whenever the app goes to the background. */
export function auditNotifications() {
  log('Setup state listener')
  bridge.app.onPause(() =>
    updateReminders().catch((error: unknown) => logError('The audits’ reminders are out of date', error)),
  )
}
