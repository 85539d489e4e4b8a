import { ThumbsUpIcon } from '@/assets/icons/legacy/ThumbsUpIcon'
import { ShareIcon } from '@/assets/icons/line/ShareIcon'
import { Button, ButtonLook } from '@/components/atoms/Button/Button'
import { SecondaryActions } from '@/components/atoms/SecondaryActions/SecondaryActions'
import { Reactions } from '@/components/molecules/Reactions/Reactions'
import { ReactionsSummary } from '@/components/molecules/Reactions/ReactionsSummary'
import type { Label } from '@/helpers/hooks/useLabel'
import { useShareModal } from '@/helpers/hooks/useShareModal'
import { reactionsWithLabels } from '@/helpers/reactions.helpers'
import { contentConfig } from '../../api/contentConfig'
import { getContentPath } from '../../helpers/getContentPath'
import { useToggleReaction } from '../../hooks/useToggleReaction'
import type { Article } from '../../types/content'

interface ArticleActionsProps {
  article: Article
  label: Label
}

/** What users can do with an article: say what they think of it, and pass it on. */
export function ArticleActions({ article, label }: ArticleActionsProps) {
  const toggleReaction = useToggleReaction()
  const { shareOptionsModal, triggerShareModal } = useShareModal({ label })
  const { isReactionsEnabled } = contentConfig()
  const { id, title, reactions } = article
  return (
    <>
      {isReactionsEnabled && <ReactionsSummary {...reactions} />}
      <SecondaryActions>
        {isReactionsEnabled && (
          <Reactions.Detail
            userReaction={reactions.me}
            reactions={reactionsWithLabels(label, reactions.reactions)}
            mainButtonValues={{ icon: ThumbsUpIcon, label: label('Ref: Reaction - LIKE') }}
            handleReactionClick={type => void toggleReaction(type, article)}
          />
        )}
        <Button
          look={ButtonLook.TERTIARY}
          affix={ShareIcon}
          contentCenterAlign
          onClick={() => triggerShareModal(title, getContentPath(id))}
        >
          {label('Ref: Share')}
        </Button>
      </SecondaryActions>
      {shareOptionsModal}
    </>
  )
}
