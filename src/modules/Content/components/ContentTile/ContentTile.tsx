/*
 * Draws one feed item as a tile that opens its article, for both the content list and the content
 * widget. The tile's link and its actions use the same path, and the share modal belongs to the
 * parent, which passes in the trigger.
 */
import { getTileActions } from '@/components/molecules/ItemActions/getTileActions'
import { ItemPicture } from '@/components/molecules/ItemPicture/ItemPicture'
import { ReactionsSummary } from '@/components/molecules/Reactions/ReactionsSummary'
import { Tile } from '@/components/molecules/Tile/Tile'
import type { Label } from '@/helpers/hooks/useLabel'
import { htmlToText } from '@/helpers/misc/htmlToText'
import { contentConfig } from '../../api/contentConfig'
import { getContentPath } from '../../helpers/getContentPath'
import { useToggleReaction } from '../../hooks/useToggleReaction'
import type { FeedItem } from '../../types/content'

interface ContentTileProps {
  item: FeedItem
  triggerShareModal: (title: string, path: string) => void
  label: Label
}

export function ContentTile({ item, triggerShareModal, label }: ContentTileProps) {
  const toggleReaction = useToggleReaction()
  // details holds HTML, so it goes through htmlToText before it serves as the description.
  const { id, title, details, imageId, reactions } = item
  const path = getContentPath(id)
  // Turning reactions off in the config removes them from the summary and from the actions alike.
  const shownReactions = contentConfig().isReactionsEnabled ? reactions : undefined
  return (
    <Tile
      title={title}
      to={path}
      description={htmlToText(details)}
      belowDescription={shownReactions && <ReactionsSummary {...shownReactions} />}
      image={<ItemPicture imageId={imageId} title={title} />}
      actions={getTileActions({
        title,
        path,
        reactions: shownReactions,
        // The callback receives only the reaction type, so the item is added here.
        onReact: type => toggleReaction(type, item),
        label,
        shareName: 'ShareContent',
        triggerShareModal,
      })}
    />
  )
}
