import { Notification, NotificationLook } from '@/components/molecules/Notification/Notification'
import { useCoreTranslation } from '../../hooks/useCoreTranslation'

/** The same message for every failed login, whatever the reason. */
export function CredentialsError({ onDismiss }: { onDismiss?: () => void }) {
  const label = useCoreTranslation('LoginPage')
  return (
    <Notification
      look={NotificationLook.ERROR}
      title={label('Ref: error, incorrect credentials')}
      dismissable={Boolean(onDismiss)}
      onDismiss={onDismiss}
    />
  )
}
