/*
 * Draws a row of small buttons, one for each entry of `actions`, with a look that suits the
 * banner's background.
 */
import type { ComponentProps } from 'react'
import { Button, ButtonLook } from '@/components/atoms/Button/Button'
import { Size } from '@/config/constants'
import styles from './Notification.module.css'

interface NotificationActionsProps {
  actions: ComponentProps<typeof Button>[]
  /** Whether the banner's background is the primary colour. */
  isOnPrimary: boolean
  'data-testid': string
}

export function NotificationActions({
  actions,
  isOnPrimary,
  'data-testid': testId,
}: NotificationActionsProps) {
  // An entry is spread after the size, look and `data-cy`, so it can replace them, but not the
  // test id that follows. With the test id `notification`, the first button gets
  // `notification-action-0`. The keys are positions, so a reordered list reuses the buttons in
  // place.
  return (
    <div className={styles.actions} data-cy="notification-actions">
      {actions.map((action, index) => (
        <Button
          key={index}
          size={Size.SMALL}
          look={isOnPrimary ? ButtonLook.SECONDARY_ON_PRIMARY : ButtonLook.SECONDARY}
          data-cy={`notification-action-${index}`}
          {...action}
          data-testid={`${testId}-action-${index}`}
        />
      ))}
    </div>
  )
}
