import type { AuditResponseDraft } from './drafts'

interface Message {
  inviteId: string
  /** Missing when the draft has been sent. */
  changes?: AuditResponseDraft
}

/** Used both to send and to receive, as a channel doesn't get its own messages. */
const channel = 'BroadcastChannel' in globalThis ? new BroadcastChannel('audit drafts') : undefined

// oxlint-disable-next-line unicorn/require-post-message-target-origin -- a channel has no other origin
export const tellOtherTabs = (message: Message) => channel?.postMessage(message)

/** Passes on what other tabs tell of the same audit. Returns a function that ends this. */
export function hearOtherTabs(inviteId: string, take: (message: Message) => void) {
  const listen = ({ data }: MessageEvent<Message>) => {
    if (data.inviteId === inviteId) take(data)
  }
  channel?.addEventListener('message', listen)
  return () => channel?.removeEventListener('message', listen)
}
