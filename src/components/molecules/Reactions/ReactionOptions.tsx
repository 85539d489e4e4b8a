/*
 * Renders a button for each reaction on offer and reports the type of the pressed one. No state is
 * kept here: `Reactions` passes a handler that closes the menu, moves the focus and then tells its
 * own parent.
 */
import { PressButton } from '@/components/atoms/Button/PressButton'
import { classNames } from '@/helpers/classNames'
import type { ReactionChoice, ReactionType } from '@/helpers/reactions.helpers'
import { ReactionIcon } from './ReactionIcon'
import styles from './Reactions.module.css'
import { reactionVisuals } from './reactionVisuals'

interface ReactionOptionProps {
  reaction: ReactionChoice
  className?: string
  handleReactionClick: (type: ReactionType) => void
  'data-testid'?: string
}

/**
 * The label names the button and is also the icon's tooltip, so the icon gets no name with a
 * count.
 */
const ReactionOption = ({
  reaction: { type, label },
  className,
  handleReactionClick,
  'data-testid': testId = 'reaction-option',
}: ReactionOptionProps) => (
  <PressButton
    className={classNames(styles.option, className)}
    style={reactionVisuals[type].colours}
    aria-label={label}
    onClick={() => handleReactionClick(type)}
    data-testid={`${testId}-${type}`}
  >
    <ReactionIcon reaction={type} content={label} data-testid="reactions-button-icon" />
  </PressButton>
)

interface ReactionOptionsProps {
  reactions: ReactionChoice[]
  className?: string
  handleReactionClick: (type: ReactionType) => void
  'data-testid'?: string
}

/**
 * `Reactions` keeps these buttons mounted while the menu is closed and switches a class on its own
 * element. The type is the key, so `reactions` must not contain one twice.
 */
export const ReactionOptions = ({
  reactions,
  className,
  handleReactionClick,
  'data-testid': testId = 'reaction-options',
}: ReactionOptionsProps) => (
  <div className={classNames(styles.options, className)} data-testid={testId}>
    {reactions.map(reaction => (
      <ReactionOption key={reaction.type} reaction={reaction} handleReactionClick={handleReactionClick} />
    ))}
  </div>
)
