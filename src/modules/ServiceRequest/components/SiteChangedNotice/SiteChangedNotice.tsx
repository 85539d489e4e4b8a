import { Notification, NotificationLook } from '@/components/molecules/Notification/Notification'
import { useSite } from '@/modules/Core/hooks/useSite'
import { useServiceRequestTranslation } from '../../hooks/useServiceRequestTranslation'

/** Says that a scanned code has moved the user to another site. */
export function SiteChangedNotice({ onDismiss }: { onDismiss?: () => void }) {
  const label = useServiceRequestTranslation('Locate')
  const name = useSite()?.name
  return (
    <Notification
      look={NotificationLook.SUCCESS}
      title={label('Ref: Notification title')}
      dismissable
      onDismiss={onDismiss}
    >
      {name && label('Ref: Notification info', { replace: { 'site name': name } })}
    </Notification>
  )
}
