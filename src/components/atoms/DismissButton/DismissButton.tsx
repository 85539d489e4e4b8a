/*
 * Puts a cross button after the given children and turns a press on it into two optional
 * callbacks. The caller decides through `collapsed` whether a press counts.
 */
import type { MouseEvent, ReactNode, Ref } from 'react'
import { CrossIcon } from '@/assets/icons/legacy/CrossIcon'
import { IconButton } from '@/components/atoms/IconButton/IconButton'
import type { Label } from '@/helpers/hooks/useLabel'
import styles from './DismissButton.module.css'

interface DismissButtonProps {
  children?: ReactNode
  label: Label
  onDismiss?: (event: MouseEvent) => void
  hideNotification?: () => void
  /**
   * While true, the button is still drawn, but pressing it runs neither callback.
   */
  collapsed?: boolean
  dismissButtonRef?: Ref<HTMLButtonElement>
  'data-testid'?: string
}

/** Content with a close button at the end of the row. */
export function DismissButton({
  children,
  label,
  onDismiss,
  hideNotification,
  collapsed,
  dismissButtonRef,
  'data-testid': testId,
}: DismissButtonProps) {
  const dismiss = (event: MouseEvent) => {
    if (collapsed) return
    // Hiding comes before telling the caller, so `onDismiss` runs when the hide request has
    // already been made. Only `onDismiss` receives the event.
    hideNotification?.()
    onDismiss?.(event)
  }
  return (
    <div className={styles.dismiss}>
      {children}
      <IconButton
        icon={CrossIcon}
        aria-label={label('close')}
        onClick={dismiss}
        ref={dismissButtonRef}
        data-cy="notification-dismiss"
        data-testid={testId}
      />
    </div>
  )
}
