/*
 * Works out the new reaction counts after one user changes their mind, without storing anything.
 * It first takes the user's former reaction out, then adds the new one, and finally sums up the
 * total afresh. With 3 likes and 1 love, a user who moves from like to love leaves 2 and 2, and
 * the total stays 4.
 */
import { type ReactionCounts, type ReactionType, readReactions } from '@/helpers/reactions.helpers'

/** Replaces or removes the user's reaction. Each user has at most one. */
export function react(
  before: Partial<ReactionCounts> | null | undefined,
  me: ReactionType | null,
): ReactionCounts {
  const counts = readReactions(before)
  // A type whose count drops to 0 stays in the list. Choosing the same reaction again takes 1 off
  // here and puts it back below, so it does not toggle.
  const others = counts.reactions.map(({ type, count }) => ({
    type,
    count: type === counts.me ? count - 1 : count,
  }))
  // A type that nobody has used yet joins with 0, because the next step adds the user's 1. If me
  // is null, nothing is added and the reaction is just removed.
  const reactions =
    others.some(({ type }) => type === me) || !me ? others : [...others, { type: me, count: 0 }]
  const counted = reactions.map(({ type, count }) => ({ type, count: type === me ? count + 1 : count }))
  // The total comes from the new counts rather than the former total, so the two cannot drift
  // apart. An empty list gives 0.
  return { me, reactions: counted, total: counted.reduce((sum, { count }) => sum + count, 0) }
}
