/*
 * Renders a row of buttons for an item's page, with a summary of the reactions above it. Reaction
 * data and the handler for a new reaction come in as props and nothing is stored here, so new
 * counts show only when the parent passes them. Sharing runs through a hook that supplies both the
 * trigger and the modal.
 */
import type { ReactNode } from 'react'
import { ThumbsUpIcon } from '@/assets/icons/legacy/ThumbsUpIcon'
import { ShareIcon } from '@/assets/icons/line/ShareIcon'
import { Button, ButtonLook } from '@/components/atoms/Button/Button'
import { SecondaryActions } from '@/components/atoms/SecondaryActions/SecondaryActions'
import { Reactions } from '@/components/molecules/Reactions/Reactions'
import { ReactionsSummary } from '@/components/molecules/Reactions/ReactionsSummary'
import { useShareModal } from '@/helpers/hooks/useShareModal'
import { reactionsWithLabels } from '@/helpers/reactions.helpers'
import type { SharedItem } from './types'

interface ItemActionsProps extends SharedItem {
  /** An additional button. */
  children?: ReactNode
}

/** The reaction and share buttons on an item's page. */
export function ItemActions({ title, path, reactions, onReact, label, children }: ItemActionsProps) {
  // The modal has to be rendered along with the buttons, at the end of the fragment, or a press on
  // the share button would have nothing to show.
  const { shareOptionsModal, triggerShareModal } = useShareModal({ label })
  return (
    <>
      {reactions && <ReactionsSummary {...reactions} />}
      <SecondaryActions>
        {reactions && (
          <Reactions.Detail
            userReaction={reactions.me}
            reactions={reactionsWithLabels(label, reactions.reactions)}
            mainButtonValues={{ icon: ThumbsUpIcon, label: label('Ref: Reaction - LIKE') }}
            handleReactionClick={onReact}
          />
        )}
        <Button
          look={ButtonLook.TERTIARY}
          affix={ShareIcon}
          contentCenterAlign
          onClick={() => triggerShareModal(title, path)}
          data-testid="share-button"
        >
          {label('Ref: Share', { textTransform: 'capitalize' })}
        </Button>
        {children}
      </SecondaryActions>
      {shareOptionsModal}
    </>
  )
}
