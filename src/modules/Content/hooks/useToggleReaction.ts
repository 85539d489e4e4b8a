/*
 * Joins the module's update and delete mutations for reactions into the single toggle function
 * that tiles call.
 */
import { useReactionToggle } from '@/helpers/hooks/useReactionToggle'
import { useDeleteContentReactionMutation, useUpdateContentReactionMutation } from '../api/contentApi'

export function useToggleReaction() {
  const [update] = useUpdateContentReactionMutation()
  const [remove] = useDeleteContentReactionMutation()
  return useReactionToggle(update, remove)
}
