/*
 * Shows a request's status as an icon with a text. The server's text is first reduced to one of
 * the four displayed statuses, which then selects the icon, the translation and the style alike.
 */
import { CheckIcon } from '@/assets/icons/legacy/CheckIcon'
import { CrossIcon } from '@/assets/icons/legacy/CrossIcon'
import { RefreshIcon } from '@/assets/icons/legacy/RefreshIcon'
import { StatusPendingIcon } from '@/assets/icons/legacy/StatusPendingIcon'
import { DisplayStatus } from '@/components/molecules/DisplayStatus/DisplayStatus'
import { statusMap } from '../../config'
import { useAccommodationRequestTranslation } from '../../hooks/useAccommodationRequestTranslation'
import styles from './RequestStatus.module.css'

/**
 * Needs an entry for each `DisplayStatus`, as it is indexed with one below.
 */
const ICONS = { open: RefreshIcon, pending: StatusPendingIcon, refused: CrossIcon, closed: CheckIcon }

/** A request without a status is pending. An unknown status is not shown. */
export function RequestStatus({ status }: { status: string | undefined }) {
  const label = useAccommodationRequestTranslation('RequestStatus')
  // The keys of `statusMap` are in lower case, so "In Progress" is looked up as "in progress" and
  // gives "open". An empty string counts as no status.
  const shown = status ? statusMap[status.toLowerCase()] : 'pending'
  if (!shown) return null
  const Icon = ICONS[shown]
  return (
    <DisplayStatus
      icon={<Icon aria-hidden />}
      status={label(`Ref: ${shown}`, { textTransform: 'capitalize' })}
      inheritStyle={styles[shown]}
    />
  )
}
