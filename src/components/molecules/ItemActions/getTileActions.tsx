/*
 * Builds descriptions of tile buttons instead of rendering them: a plain one for sharing, and one
 * that brings its own element for reacting. It is an ordinary function without hooks, so the
 * caller has to supply the share trigger.
 */
import { ShareIcon } from '@/assets/icons/line/ShareIcon'
import { ThumbsUp22Icon } from '@/assets/icons/line/ThumbsUp22Icon'
import { Reactions } from '@/components/molecules/Reactions/Reactions'
import type { TileAction } from '@/components/molecules/Tile/types'
import { reactionsWithLabels } from '@/helpers/reactions.helpers'
import type { SharedItem } from './types'

interface TileItem extends SharedItem {
  /** The accessible name of the share button. */
  shareName: string
  triggerShareModal: (title: string, path: string) => void
}

/** The share and reaction buttons on an item's tile. */
export function getTileActions(item: TileItem): TileAction[] {
  const { title, path, reactions, onReact, label, shareName, triggerShareModal } = item
  const share = {
    name: shareName,
    icon: <ShareIcon aria-hidden />,
    onClick: () => triggerShareModal(title, path),
  }
  // Without reaction data the tile gets the share button alone; with it, sharing comes first and
  // reacting second.
  if (!reactions) return [share]
  // The element carries its own `key`, as it is handed over inside an array of actions.
  const react = {
    name: 'Reaction',
    customAction: (
      <Reactions.List
        key="reaction"
        alignRight
        userReaction={reactions.me}
        reactions={reactionsWithLabels(label, reactions.reactions)}
        mainButtonValues={{ icon: ThumbsUp22Icon, label: label('Ref: Reaction - LIKE') }}
        handleReactionClick={onReact}
      />
    ),
  }
  return [share, react]
}
