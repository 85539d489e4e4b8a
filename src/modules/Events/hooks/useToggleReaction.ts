/*
 * Supplies the shared reaction toggle with the events' own mutations for setting and removing a
 * reaction.
 */
import { useReactionToggle } from '@/helpers/hooks/useReactionToggle'
import { useDeleteReactionMutation, useUpdateReactionMutation } from '../api/eventsApi'

export function useToggleReaction() {
  const [update] = useUpdateReactionMutation()
  const [remove] = useDeleteReactionMutation()
  return useReactionToggle(update, remove)
}
