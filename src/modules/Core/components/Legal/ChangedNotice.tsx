import { Notification, NotificationLook } from '@/components/molecules/Notification/Notification'
import { useCoreTranslation } from '../../hooks/useCoreTranslation'

/** Tells a user who had acknowledged a document that there is a new version. */
export function ChangedNotice({ documentLabel }: { documentLabel: string }) {
  const label = useCoreTranslation('LegalDocPage')
  return (
    <Notification
      look={NotificationLook.INFO}
      title={label('Ref: Legal changed notification title', { replace: { legal_doc_type: documentLabel } })}
      dismissable
    >
      {label('Ref: Legal changed notification content')}
    </Notification>
  )
}
