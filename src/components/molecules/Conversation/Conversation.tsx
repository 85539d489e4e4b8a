import { useLocation } from 'react-router'
import { AttachedFiles } from '@/components/molecules/AttachedFiles/AttachedFiles'
import { Chat } from '@/components/molecules/Chat/Chat'
import { formatReceivedTime } from '@/helpers/formatMoment'
import type { StoredAttachment } from '@/helpers/images/convertAttachmentsToFiles'
import { useLanguage } from '@/modules/Core/hooks/useLanguage'
import styles from './Conversation.module.css'

interface ConversationMessage {
  description?: string | null
  createdBy?: string | null
  isCreatedByUser: boolean
  createdOn: string
  attachments?: StoredAttachment[] | null
}

/** What the names of those who answer have in common. */
const STAFF = 'quorvel'

const isFromStaff = ({ isCreatedByUser, createdBy }: ConversationMessage) =>
  !isCreatedByUser && Boolean(createdBy?.toLowerCase().includes(STAFF))

/** What the user wrote last; one that was just sent may still lack the server's place in the list. */
const findNewest = (messages: ConversationMessage[]) =>
  messages
    .filter(({ isCreatedByUser }) => isCreatedByUser)
    .toSorted((one, other) => Date.parse(other.createdOn) - Date.parse(one.createdOn))[0]

interface ConversationProps {
  messages: ConversationMessage[]
  /** Stands there while nobody has written. */
  placeholder: string
}

/** What the user and those who handle a request wrote to each other, in the server's order. */
export function Conversation({ messages, placeholder }: ConversationProps) {
  const { currentLanguageCode } = useLanguage()
  const { hasNewMessage } = (useLocation().state ?? {}) as { hasNewMessage?: boolean }
  const newest = hasNewMessage && findNewest(messages)
  const shown = messages.map(message => ({
    author: message.createdBy,
    message: <span className={styles.text}>{message.description}</span>,
    date: formatReceivedTime(message.createdOn, currentLanguageCode),
    actions: message.attachments?.length ? <AttachedFiles attachments={message.attachments} /> : undefined,
    isArrivedAt: message === newest,
    inheritStyle: isFromStaff(message) ? 'toUserChatMessage' : 'fromUserChatMessage',
  }))
  return <Chat messages={shown} title={placeholder} />
}
