import { readReactions, type ReactionCounts, type ReactionType } from '@/helpers/reactions.helpers'
import type { AppDispatch, AppThunk } from '@/store/types'
import type { CacheTag } from './tables'
import type { ApiBaseQueryArgs } from './types'

export interface NewReaction {
  /** The id of the item reacted to. */
  id: string
  reactionType: ReactionType
}

/** Without a type, the user's reaction is removed. */
type Reaction = Pick<NewReaction, 'id'> & Partial<NewReaction>

interface Reactable {
  reactions: ReactionCounts
}

/** As created by `changeCachedItems`. */
type ChangeItem = (id: string, getMembers: (item: Reactable) => Partial<Reactable>) => AppThunk<() => void>

/** What is needed here of the second argument of `onQueryStarted`. */
interface StartedCall {
  dispatch: unknown
  queryFulfilled: Promise<{ data: ReactionCounts | null }>
}

/** The item's new counts; null if the answer has none, and those on screen stay. */
const readNewCounts = (answer: Partial<ReactionCounts> | null) =>
  answer?.reactions ? readReactions(answer) : null

/**
 * A mutation endpoint for the user's reaction. It shows at once, then with the server's counts; a failure undoes it.
 */
export const reactionCall = <Sent extends Reaction>(
  changeItem: ChangeItem,
  tag: CacheTag,
  getRequest: (reaction: Sent) => ApiBaseQueryArgs,
) => ({
  query: (reaction: Sent): ApiBaseQueryArgs => ({
    ...getRequest(reaction),
    opts: { useErrorBoundary: 'reportOnly' },
  }),
  transformResponse: readNewCounts,
  async onQueryStarted({ id, reactionType }: Sent, { dispatch, queryFulfilled }: StartedCall) {
    const change = dispatch as AppDispatch
    const undo = change(
      changeItem(id, ({ reactions }) => ({ reactions: { ...reactions, me: reactionType ?? null } })),
    )
    try {
      const { data } = await queryFulfilled
      if (data) change(changeItem(id, () => ({ reactions: data })))
    } catch {
      undo()
    }
  },
  invalidatesTags: [tag],
})
