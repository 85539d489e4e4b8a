/*
 * Shows a dismissable success notification that names the site now in use, taken from `useSite`
 * and not from the caller.
 */
import { Notification, NotificationLook } from '@/components/molecules/Notification/Notification'
import type { Label } from '@/helpers/hooks/useLabel'
import { useSite } from '@/modules/Core/hooks/useSite'

interface SiteChangedNoticeProps {
  label: Label
  onDismiss?: () => void
}

/** Tells the user that scanning a code has switched them to another site. */
export function SiteChangedNotice({ label, onDismiss }: SiteChangedNoticeProps) {
  // Without a name the notification keeps its title and has no body, rather than a sentence with a
  // gap.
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
