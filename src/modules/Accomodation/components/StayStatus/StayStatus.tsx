/*
 * Shows a stay's status with an icon: a check for a confirmed stay, the refresh icon for the
 * others.
 */
import { CheckIcon } from '@/assets/icons/legacy/CheckIcon'
import { RefreshIcon } from '@/assets/icons/legacy/RefreshIcon'
import { DisplayStatus } from '@/components/molecules/DisplayStatus/DisplayStatus'
import { STAY_STATUS } from '../../types/stay'
import styles from './StayStatus.module.css'

/**
 * Typed as string[] because `includes` on the narrower union would not accept a plain string.
 */
const shownStatuses: string[] = Object.values(STAY_STATUS)

export function StayStatus({ status }: { status: string }) {
  // "InHouse", for example, shows nothing.
  if (!shownStatuses.includes(status)) return null
  const Icon = status === STAY_STATUS.CONFIRMED ? CheckIcon : RefreshIcon
  return (
    <DisplayStatus
      icon={<Icon aria-hidden />}
      status={status}
      inheritStyle={styles[`status_icon_${status.toLowerCase()}`]}
      data-testid="accommodation-status"
    />
  )
}
