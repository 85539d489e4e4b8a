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

/** Part of the author's name in all messages from staff. */
const STAFF = 'quorvel'

const isFromStaff = ({ isCreatedByUser, createdBy }: ConversationMessage) =>
  !isCreatedByUser && Boolean(createdBy?.toLowerCase().includes(STAFF))

/** The user's latest message, by date: the server may not have sorted a message that was just sent. */
const findNewest = (messages: ConversationMessage[]) =>
  messages
    .filter(({ isCreatedByUser }) => isCreatedByUser)
    .toSorted((one, other) => Date.parse(other.createdOn) - Date.parse(one.createdOn))[0]

interface ConversationProps {
  messages: ConversationMessage[]
  /** Shown while there are no messages. */
  placeholder: string
}

/** The messages between the user and the staff who handle a request, in the server's order. */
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
