/*
 * Draws the badge of a display status: an icon, the translated text and a style, or nothing
 * without a status.
 */
import { CheckIcon } from '@/assets/icons/legacy/CheckIcon'
import { RefreshIcon } from '@/assets/icons/legacy/RefreshIcon'
import { DisplayStatus } from '@/components/molecules/DisplayStatus/DisplayStatus'
import { type DisplayStatus as StatusValue, SERVICE_REQUEST_STATUS } from '../../helpers/status'
import styles from './Status.module.css'

interface StatusProps {
  status?: StatusValue
  /** The status in the user's language. */
  displayStatus: string
}

export function Status({ status, displayStatus }: StatusProps) {
  if (!status) return null
  // Only 'closed' gets the check mark; 'pending' and 'open' share the other icon.
  const Icon = status === SERVICE_REQUEST_STATUS.CLOSED ? CheckIcon : RefreshIcon
  // The status value doubles as the class name, so the style sheet's classes must be spelled like
  // the values.
  return <DisplayStatus icon={<Icon aria-hidden />} status={displayStatus} inheritStyle={styles[status]} />
}
