import { Notification, NotificationLook } from '@/components/molecules/Notification/Notification'
import { useCoreTranslation } from '../../hooks/useCoreTranslation'

interface CredentialsErrorProps {
  /** The server has not answered, so the credentials may well be right. */
  isUnanswered?: boolean
  onDismiss?: () => void
}

export function CredentialsError({ isUnanswered = false, onDismiss }: CredentialsErrorProps) {
  const label = useCoreTranslation('LoginPage')
  return (
    <Notification
      look={NotificationLook.ERROR}
      title={label(isUnanswered ? 'Something went wrong' : 'Ref: error, incorrect credentials')}
      dismissable={Boolean(onDismiss)}
      onDismiss={onDismiss}
    />
  )
}
