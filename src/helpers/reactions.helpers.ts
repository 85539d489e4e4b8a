import type { Label } from './hooks/useLabel'

export const ReactionType = {
  LIKE: 'LIKE',
  LOVE: 'LOVE',
  INTERESTING: 'INTERESTING',
  CONGRATE: 'CONGRATE',
} as const
export type ReactionType = (typeof ReactionType)[keyof typeof ReactionType]

interface ReactionCount {
  type: ReactionType
  count: number
}

/** An item's reactions, in the gateway's format. */
export interface ReactionCounts {
  reactions: ReactionCount[]
  total: number
  /** The user's own reaction. */
  me?: ReactionType | null
}

export interface ReactionChoice extends ReactionCount {
  label: string
}

const isReactionType = (type: unknown): type is ReactionType => Object.hasOwn(ReactionType, String(type))

/** Reads an item's reactions. They may be missing, or contain unknown types. */
export function readReactions(counts: Partial<ReactionCounts> | null | undefined): ReactionCounts {
  return {
    reactions: (counts?.reactions ?? []).filter(entry => isReactionType(entry?.type) && entry.count > 0),
    total: counts?.total ?? 0,
    me: isReactionType(counts?.me) ? counts.me : null,
  }
}

/** All types of reactions, with their names and counts. */
export const reactionsWithLabels = (label: Label, reactions: ReactionCount[] = []): ReactionChoice[] =>
  Object.values(ReactionType).map(type => ({
    type,
    label: label(`Ref: Reaction - ${type}`),
    count: reactions.find(reaction => reaction.type === type)?.count ?? 0,
  }))
