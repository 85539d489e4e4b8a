/*
 * Translates a server status into a display status and its label, and leaves the drawing to
 * `Status`.
 */
import type { Label } from '@/helpers/hooks/useLabel'
import { CurrentStatus, getDisplayStatus } from '../../helpers/status'
import { Status } from './Status'

interface RequestStatusProps {
  /** The server's status. A request without one is pending. */
  currentStatus: string | null | undefined
  label: Label
}

export function RequestStatus({ currentStatus, label }: RequestStatusProps) {
  // `||` also catches an empty string: it becomes 'local', which the status table maps to
  // 'pending'.
  const status = getDisplayStatus(currentStatus || CurrentStatus.Local)
  return <Status status={status} displayStatus={label(`status: ${status}`)} />
}
