import { useNavigate } from 'react-router'
import { ShareIcon } from '@/assets/icons/line/ShareIcon'
import { ThumbsUp22Icon } from '@/assets/icons/line/ThumbsUp22Icon'
import { Reactions } from '@/components/molecules/Reactions/Reactions'
import { ReactionsSummary } from '@/components/molecules/Reactions/ReactionsSummary'
import { Tile } from '@/components/molecules/Tile/Tile'
import type { Label } from '@/helpers/hooks/useLabel'
import { htmlToText } from '@/helpers/misc/htmlToText'
import { reactionsWithLabels } from '@/helpers/reactions.helpers'
import { contentConfig } from '../../api/contentConfig'
import { getContentPath } from '../../helpers/getContentPath'
import { useToggleReaction } from '../../hooks/useToggleReaction'
import type { FeedItem } from '../../types/content'
import { ContentPicture } from './ContentPicture'

interface ContentTileProps {
  item: FeedItem
  triggerShareModal: (title: string, path: string) => void
  label: Label
}

/** An article in a list, with what users think of it. */
export function ContentTile({ item, triggerShareModal, label }: ContentTileProps) {
  const navigate = useNavigate()
  const toggleReaction = useToggleReaction()
  const { id, title, details, reactions } = item
  const { isReactionsEnabled } = contentConfig()
  const path = getContentPath(id)

  const share = {
    name: 'ShareContent',
    icon: <ShareIcon aria-hidden />,
    onClick: () => triggerShareModal(title, path),
  }
  const react = {
    name: 'Reaction',
    customAction: (
      <Reactions.List
        key="reaction"
        alignRight
        userReaction={reactions.me}
        reactions={reactionsWithLabels(label, reactions.reactions)}
        mainButtonValues={{ icon: ThumbsUp22Icon, label: label('Ref: Reaction - LIKE') }}
        handleReactionClick={type => void toggleReaction(type, item)}
      />
    ),
  }
  return (
    <Tile
      title={title}
      description={htmlToText(details)}
      belowDescription={isReactionsEnabled && <ReactionsSummary {...reactions} />}
      image={<ContentPicture item={item} />}
      actions={isReactionsEnabled ? [share, react] : [share]}
      onClick={() => navigate(path)}
    />
  )
}
