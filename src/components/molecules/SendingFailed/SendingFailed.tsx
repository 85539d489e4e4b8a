import { Notification, NotificationLook } from '@/components/molecules/Notification/Notification'
import { useLabel } from '@/helpers/hooks/useLabel'

/** Says above a form that it did not get through; the form keeps what was typed. */
export function SendingFailed({ message, onDismiss }: { message?: string; onDismiss: () => void }) {
  const label = useLabel()
  return (
    <Notification
      look={NotificationLook.ERROR}
      title={message || label('Something went wrong')}
      dismissable
      onDismiss={onDismiss}
    />
  )
}
