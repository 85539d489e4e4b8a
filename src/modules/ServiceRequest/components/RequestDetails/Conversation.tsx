/*
 * Maps a request's messages to chat entries with an author, plain text, a localized date and any
 * attached files. The author decides on which side's style an entry gets.
 */
import { Chat } from '@/components/molecules/Chat/Chat'
import { formatDateTime } from '@/helpers/dateTime'
import { useLanguage } from '@/modules/Core/hooks/useLanguage'
import { useServiceRequestTranslation } from '../../hooks/useServiceRequestTranslation'
import type { ServiceRequestMessage } from '../../types/serviceRequest'
import { AttachedFiles } from './AttachedFiles'
import styles from './RequestDetails.module.css'

/** What the helpdesk's names have in common. */
const HELPDESK = 'quorvel'

/**
 * The flag comes first: a user whose own name contains the text still counts as the user.
 */
const isFromHelpdesk = ({ isCreatedByUser, createdBy }: ServiceRequestMessage) =>
  !isCreatedByUser && createdBy.toLowerCase().includes(HELPDESK)

/** What the user and the helpdesk wrote to each other, in the server's order. */
export function Conversation({ messages = [] }: { messages: ServiceRequestMessage[] | undefined }) {
  const label = useServiceRequestTranslation('Details')
  const { currentLanguageCode } = useLanguage()
  // Messages without a description are left out. Authors who are neither the user nor the helpdesk
  // get the user's style.
  const shown = messages
    .filter(({ description }) => description)
    .map(message => ({
      author: message.createdBy,
      message: <span className={styles.plainText}>{message.description}</span>,
      date: formatDateTime(message.createdOn, currentLanguageCode),
      actions: message.attachments?.length ? <AttachedFiles attachments={message.attachments} /> : undefined,
      inheritStyle: isFromHelpdesk(message) ? 'toUserChatMessage' : 'fromUserChatMessage',
    }))
  return <Chat messages={shown} title={label('There are no updates for this request')} />
}
