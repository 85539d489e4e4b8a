import { useId, type ReactNode } from 'react'
import { classNames } from '@/helpers/classNames'
import styles from './Tooltip.module.css'
import { TooltipBubble } from './TooltipBubble'
import type { TooltipId } from './tooltipIds'

export { TOOLTIP_IDS } from './tooltipIds'
export { TooltipWrapper } from './TooltipWrapper'

export const TooltipPlace = { Top: 'top', Right: 'right', Bottom: 'bottom', Left: 'left' } as const
export type TooltipPlace = (typeof TooltipPlace)[keyof typeof TooltipPlace]

interface TooltipProps {
  content: string
  place?: TooltipPlace
  /** The anchor of the tooltip. */
  children?: ReactNode
  className?: string
  /** Class names of the tooltip's own bubble. */
  customStyles?: string
  noArrow?: boolean
  'tab-index'?: number
  'aria-label'?: string
  /** Shows the tooltip in a shared bubble instead of its own. */
  tooltipId?: TooltipId
  /** Milliseconds before the bubble shows. */
  delayShow?: number
  'data-testid'?: string
}

export function Tooltip({
  content,
  place,
  children,
  className,
  customStyles,
  noArrow = false,
  'tab-index': tabIndex = 0,
  'aria-label': ariaLabel,
  tooltipId,
  delayShow,
  'data-testid': testId = 'tooltip',
}: TooltipProps) {
  const ownId = useId()
  const bubbleId = tooltipId ?? ownId
  return (
    <>
      <span
        className={classNames(styles.anchor, className)}
        tabIndex={tabIndex}
        // An `aria-label` has no effect on an element without a role.
        role={ariaLabel ? 'img' : undefined}
        aria-label={ariaLabel || undefined}
        aria-describedby={ariaLabel?.includes(content) ? undefined : bubbleId}
        data-tooltip-id={bubbleId}
        data-tooltip-place={place}
        data-tooltip-content={content}
        data-testid={testId}
      >
        {children}
      </span>
      {!tooltipId && (
        <TooltipBubble id={ownId} className={customStyles} hasArrow={!noArrow} showDelay={delayShow} />
      )}
    </>
  )
}
