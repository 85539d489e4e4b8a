/*
 * Shows a dismissable notification whose title names the document, by putting documentLabel into
 * the legal_doc_type placeholder of the translation. Its texts belong to the translations of
 * LegalDocPage, which renders it.
 */
import { Notification, NotificationLook } from '@/components/molecules/Notification/Notification'
import { useCoreTranslation } from '../../hooks/useCoreTranslation'

/** For users who have acknowledged an earlier version of the document. */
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
