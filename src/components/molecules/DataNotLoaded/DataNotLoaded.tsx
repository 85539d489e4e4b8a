import { Notification, NotificationLook } from '@/components/molecules/Notification/Notification'
import { useLabel } from '@/helpers/hooks/useLabel'

/** An error message with a retry button, for data that failed to load. */
export function DataNotLoaded({ onRetry }: { onRetry: () => unknown }) {
  const label = useLabel()
  return (
    <Notification
      look={NotificationLook.ERROR}
      title={label('Something went wrong, data not loaded')}
      actions={[{ children: label('retry', { textTransform: 'capitalize' }), onClick: onRetry }]}
    />
  )
}
