import { useCallback } from 'react'
import type { ReactionType } from '@/helpers/reactions.helpers'
import { useDeleteContentReactionMutation, useUpdateContentReactionMutation } from '../api/contentApi'
import type { ContentItem } from '../types/content'

/** Sets the user's reaction to an article; choosing the same one again takes it back. */
export function useToggleReaction() {
  const [update] = useUpdateContentReactionMutation()
  const [remove] = useDeleteContentReactionMutation()
  return useCallback(
    (reactionType: ReactionType, { id, reactions }: ContentItem) =>
      reactions.me === reactionType ? remove({ id }) : update({ id, reactionType }),
    [update, remove],
  )
}
