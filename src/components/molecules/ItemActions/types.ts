import type { Label } from '@/helpers/hooks/useLabel'
import type { ReactionCounts, ReactionType } from '@/helpers/reactions.helpers'

/** What users can react to and pass on: an article, an event. */
export interface SharedItem {
  title: string
  /** The address of its page. */
  path: string
  /** Absent for a brand without reactions. */
  reactions: ReactionCounts | undefined
  onReact: (type: ReactionType) => void
  label: Label
}
