import { useCallback } from 'react'
import type { ReactionCounts, ReactionType } from '@/helpers/reactions.helpers'

interface Reactable {
  id: string
  reactions: ReactionCounts
}

/** Sets the user's reaction to an item, or removes it if it is the same one again. */
export const useReactionToggle = (
  update: (reaction: { id: string; reactionType: ReactionType }) => unknown,
  remove: (item: { id: string }) => unknown,
) =>
  useCallback(
    (reactionType: ReactionType, { id, reactions }: Reactable) =>
      reactions.me === reactionType ? remove({ id }) : update({ id, reactionType }),
    [update, remove],
  )
