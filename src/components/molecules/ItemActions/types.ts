import type { Label } from '@/helpers/hooks/useLabel'
import type { ReactionCounts, ReactionType } from '@/helpers/reactions.helpers'

/** An item that users can react to and share, such as an article or event. */
export interface SharedItem {
  title: string
  /** The path of the item's page. */
  path: string
  /** Undefined for brands without reactions. */
  reactions: ReactionCounts | undefined
  onReact: (type: ReactionType) => void
  label: Label
}
