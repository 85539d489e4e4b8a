/*
 * Shows a failed login as an error notification, blaming the credentials unless the caller says
 * that they are in doubt.
 */
import { Notification, NotificationLook } from '@/components/molecules/Notification/Notification'
import { useCoreTranslation } from '../../hooks/useCoreTranslation'

interface CredentialsErrorProps {
  /** Something else has failed, so the credentials may well be right. */
  areInDoubt?: boolean
  /**
   * Decides whether the notification can be dismissed at all: without a handler, it cannot.
   */
  onDismiss?: () => void
}

export function CredentialsError({ areInDoubt = false, onDismiss }: CredentialsErrorProps) {
  const label = useCoreTranslation('LoginPage')
  return (
    <Notification
      look={NotificationLook.ERROR}
      title={label(areInDoubt ? 'Something went wrong' : 'Ref: error, incorrect credentials')}
      dismissable={Boolean(onDismiss)}
      onDismiss={onDismiss}
    />
  )
}
