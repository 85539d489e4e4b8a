/*
 * Starts the audits' daily reminders and their synchronisation.
 */
import { auditNotifications } from './services/auditNotifications'
import { auditSynchronisation } from './services/auditSynchronisation'

export function startOnPhone() {
  auditNotifications()
  auditSynchronisation()
}
