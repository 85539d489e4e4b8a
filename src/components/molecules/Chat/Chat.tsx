/*
 * Lists messages in the order given, or shows a placeholder if the list is missing or empty.
 */
import type { ReactNode } from 'react'
import { ChatIcon } from '@/assets/icons/legacy/ChatIcon'
import { WidgetPlaceholder } from '@/components/molecules/WidgetPlaceholder/WidgetPlaceholder'
import styles from './Chat.module.css'
import { ChatMessage, type Message } from './ChatMessage'

interface ChatProps {
  messages?: Message[]
  /** Shown while there is no message. */
  title?: ReactNode
  'data-testid'?: string
}

export function Chat({ messages, title, 'data-testid': testId }: ChatProps) {
  if (!messages?.length) return <WidgetPlaceholder icon={<ChatIcon width={32} />} title={title} />
  // Messages have no id, so their position is the key: one added in front takes over the element
  // of the former first.
  return (
    <ol className={styles.chat}>
      {messages.map((message, index) => (
        <ChatMessage key={index} {...message} data-testid={testId} />
      ))}
    </ol>
  )
}
