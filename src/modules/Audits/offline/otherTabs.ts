import type { AuditResponseDraft } from './drafts'

interface Message {
  inviteId: string
  changes: AuditResponseDraft
}

/** One for both ways, as a tab doesn't hear itself then. */
const channel = 'BroadcastChannel' in globalThis ? new BroadcastChannel('audit drafts') : undefined

// oxlint-disable-next-line unicorn/require-post-message-target-origin -- a channel has no other origin
export const tellOtherTabs = (message: Message) => channel?.postMessage(message)

/** Hears what other tabs change in the same audit, until the returned function is called. */
export function hearOtherTabs(inviteId: string, take: (changes: AuditResponseDraft) => void) {
  const listen = ({ data }: MessageEvent<Message>) => {
    if (data.inviteId === inviteId) take(data.changes)
  }
  channel?.addEventListener('message', listen)
  return () => channel?.removeEventListener('message', listen)
}
