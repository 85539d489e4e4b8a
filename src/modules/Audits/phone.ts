import { bridge } from '@/native'
import { logError } from '@/telemetry/logError'
import { auditNotifications } from './phone/auditNotifications'
import { synchroniseOnResume } from './phone/synchroniseOnResume'

const report = (error: unknown) => logError('The audits could not use the moment', error)

/** Reminds of audits when the client goes to the background, and synchronises them when it comes back. */
export function startOnPhone() {
  bridge.app.onPause(() => void auditNotifications().catch(report))
  bridge.app.onResume(() => void synchroniseOnResume().catch(report))
}
