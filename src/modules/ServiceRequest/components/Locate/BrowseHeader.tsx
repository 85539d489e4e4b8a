/*
 * Tells users where in the location tree they are and lets them step back out. It holds no state:
 * the path comes from the parent, and both buttons just call back to it.
 */
import { Notification, NotificationLook } from '@/components/molecules/Notification/Notification'
import { useServiceRequestTranslation } from '../../hooks/useServiceRequestTranslation'
import type { OfferedLocation } from './renderLocationItem'

interface BrowseHeaderProps {
  /**
   * Runs from the outermost opened location to the innermost, so it reads like "Paris / Floor 1".
   */
  browsePath: OfferedLocation[]
  onUp: () => void
  onClose: () => void
}

/** Shows the path of the opened locations, with buttons to go up or to close them. */
export function BrowseHeader({ browsePath, onUp, onClose }: BrowseHeaderProps) {
  const label = useServiceRequestTranslation('Locate')
  // Offered from the second opened location on. With one open, going up would empty the path, just
  // as closing does.
  const up = {
    children: label('Ref: Up one level'),
    onClick: onUp,
    'data-testid': 'service-request-location-tree-up-one-level-action',
  }
  const close = {
    children: label('close', { textTransform: 'capitalize' }),
    onClick: onClose,
    'data-testid': 'service-request-location-tree-close-action',
  }
  return (
    <Notification
      look={NotificationLook.DETAILS}
      title={label('Displaying locations under', { end: 'colon' })}
      actions={browsePath.length > 1 ? [up, close] : [close]}
      data-testid="service-request-location-tree"
    >
      {browsePath.map(({ name }) => name).join(' / ')}
    </Notification>
  )
}
