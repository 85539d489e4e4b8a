import { Notification, NotificationLook } from '@/components/molecules/Notification/Notification'
import { useLabel } from '@/helpers/hooks/useLabel'

/** The error message above a form that could not be submitted. */
export function SendingFailed({ message, onDismiss }: { message?: string; onDismiss: () => void }) {
  const label = useLabel()
  return (
    <Notification
      look={NotificationLook.ERROR}
      title={message || label('Something went wrong')}
      isSticky
      dismissable
      onDismiss={onDismiss}
    />
  )
}
