/*
 * Draws the button that folds and unfolds a notice. It keeps no state: the notice owns
 * `isCollapsed` and changes it in `onToggle`, and the new value comes back as a prop.
 */
import { ChevronDown24Icon } from '@/assets/icons/legacy/ChevronDown24Icon'
import { ChevronUp24Icon } from '@/assets/icons/line/ChevronUp24Icon'
import { Button, ButtonLook } from '@/components/atoms/Button/Button'
import { Size } from '@/config/constants'
import { useLabel } from '@/helpers/hooks/useLabel'
import styles from './Notification.module.css'

interface NotificationCollapseProps {
  isCollapsed: boolean
  /** Whether the banner's background is the primary colour. */
  isOnPrimary: boolean
  onToggle: () => void
  'data-testid': string
}

export function NotificationCollapse({
  isCollapsed,
  isOnPrimary,
  onToggle,
  'data-testid': testId,
}: NotificationCollapseProps) {
  // The text and the chevron tell what a press will do, while `aria-expanded` tells how things are
  // now. A collapsed notice has "see more", a chevron pointing down and `aria-expanded` false.
  const label = useLabel()
  return (
    <div className={styles.actions} data-cy="notification-actions">
      <Button
        size={Size.SMALL}
        look={isOnPrimary ? ButtonLook.TERTIARY_ON_PRIMARY : ButtonLook.TERTIARY}
        suffix={isCollapsed ? ChevronDown24Icon : ChevronUp24Icon}
        aria-expanded={!isCollapsed}
        onClick={onToggle}
        data-cy="notification-action-collapse-btn"
        data-testid={testId}
      >
        {label(isCollapsed ? 'see more' : 'see less')}
      </Button>
    </div>
  )
}
