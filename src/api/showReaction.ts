import { readReactions, type ReactionCounts, type ReactionType } from '@/helpers/reactions.helpers'
import type { AppDispatch, AppThunk } from '@/store/types'

interface Reactable {
  reactions: ReactionCounts
}

/** The part of a mutation's start that is needed here. */
export interface StartedReaction {
  dispatch: unknown
  queryFulfilled: Promise<{ data: ReactionCounts | null }>
}

/** Made by `changeCachedItems`. */
type ChangeItem = (id: string, getMembers: (item: Reactable) => Partial<Reactable>) => AppThunk<() => void>

/** Shows the user's reaction at once, then the server's counts; a refused one goes again. */
export async function showReaction(
  changeItem: ChangeItem,
  id: string,
  me: ReactionType | null,
  { dispatch, queryFulfilled }: StartedReaction,
) {
  const change = dispatch as AppDispatch
  const undo = change(changeItem(id, ({ reactions }) => ({ reactions: { ...reactions, me } })))
  try {
    const { data } = await queryFulfilled
    if (data) change(changeItem(id, () => ({ reactions: data })))
  } catch {
    undo()
  }
}

/** What a call that sets or takes back a reaction answers; without counts, those on screen stay. */
export const readNewCounts = (answer: Partial<ReactionCounts> | null) =>
  answer?.reactions ? readReactions(answer) : null
