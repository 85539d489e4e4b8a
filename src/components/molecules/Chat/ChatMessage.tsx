import type { ReactNode } from 'react'
import { classNames } from '@/helpers/classNames'
import { partId } from '@/helpers/partId'
import styles from './Chat.module.css'

export interface Message {
  author: ReactNode
  message: ReactNode
  date: ReactNode
  actions?: ReactNode
  /** "fromUserChatMessage" for what the user wrote, "toUserChatMessage" for what others wrote to them. */
  inheritStyle?: string
  /** Scrolls to this message when the page opens. */
  isArrivedAt?: boolean
}

/** In the next frame: only then does the page have its room for a floating bar, under which the message may lie. */
function showInMiddle(message: HTMLElement | null) {
  const frame = requestAnimationFrame(() => message?.scrollIntoView({ block: 'center' }))
  return () => cancelAnimationFrame(frame)
}

export const ChatMessage = ({
  author,
  message,
  date,
  actions,
  inheritStyle,
  isArrivedAt = false,
  'data-testid': testId,
}: Message & { 'data-testid'?: string }) => (
  <li
    ref={isArrivedAt ? showInMiddle : undefined}
    className={classNames('chatMessage', styles.message, inheritStyle)}
    data-testid={partId(testId, 'chat-msg')}
  >
    <div className="bodySBold" data-testid={partId(testId, 'chat-msg-author')}>
      {author}
    </div>
    <div className={styles.date} data-testid={partId(testId, 'chat-date')}>
      {date}
    </div>
    <div className="bodySDefault" data-testid={partId(testId, 'chat-msg-content')}>
      {message}
    </div>
    {actions && (
      <div className={styles.actions} data-testid={partId(testId, 'chat-msg-actions')}>
        {actions}
      </div>
    )}
  </li>
)
