/*
 * Draws one reaction's icon in its colours, inside a tooltip. The look comes from
 * `reactionVisuals`, while the caller decides by `useCustomAriaLabel` whether the icon stands
 * alone with a name and a tab stop, as in the summary, or sits inside a button that is already
 * named.
 */
import { Tooltip, TOOLTIP_IDS, TooltipPlace } from '@/components/atoms/Tooltip/Tooltip'
import { classNames } from '@/helpers/classNames'
import { useLabel } from '@/helpers/hooks/useLabel'
import { partId } from '@/helpers/partId'
import type { ReactionType } from '@/helpers/reactions.helpers'
import styles from './Reactions.module.css'
import { reactionVisuals } from './reactionVisuals'

interface ReactionIconProps {
  reaction: ReactionType
  /** The text of the tooltip. */
  content: string
  className?: string
  /** Makes the icon focusable and gives it a name with its count. Not needed inside a control that has a name. */
  useCustomAriaLabel?: boolean
  'data-testid'?: string
}

export function ReactionIcon({
  reaction,
  content,
  className,
  useCustomAriaLabel = false,
  'data-testid': testId,
}: ReactionIconProps) {
  const label = useLabel()
  const { icon: Icon, colours } = reactionVisuals[reaction]
  // With a `content` of "3" this becomes "Reaction Love 3 times", so `content` has to be a count
  // when `useCustomAriaLabel` is set.
  const name = [label('Ref: Reaction'), label(`Ref: Reaction - ${reaction}`), content, label('Ref: times')]
  return (
    <Tooltip
      content={content}
      place={TooltipPlace.Top}
      tooltipId={TOOLTIP_IDS.DEFAULT}
      tab-index={useCustomAriaLabel ? 0 : -1}
      aria-label={useCustomAriaLabel ? name.join(' ') : undefined}
      className={classNames(styles.icon, className)}
      data-testid={partId(testId, reaction)}
    >
      <Icon aria-label={reaction} width={20} height={20} style={colours} />
    </Tooltip>
  )
}
