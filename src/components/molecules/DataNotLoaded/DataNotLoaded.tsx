import { Notification, NotificationLook } from '@/components/molecules/Notification/Notification'
import { useLabel } from '@/helpers/hooks/useLabel'

/** Says that something needed did not come, and asks for it again. */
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
