/*
 * Draws the bubble with React Aria's tooltip but controls it from outside: `isOpen` and `hide` are
 * put into the context that the library's tooltip reads, in place of a library trigger. Text and
 * placement are read from the anchor's data attributes on each render, so one panel can serve many
 * anchors in turn.
 */
import { useMemo } from 'react'
import {
  OverlayArrow,
  Tooltip,
  TooltipTriggerStateContext,
  type TooltipProps,
} from 'react-aria-components/Tooltip'
import { classNames } from '@/helpers/classNames'
import styles from './Tooltip.module.css'

export interface TooltipPanelProps {
  id: string
  className?: string
  hasArrow?: boolean
  /** The gap to the anchor, in pixels. */
  offset?: number
  anchor: Element
  isOpen: boolean
  hide: () => void
}

export default function TooltipPanel({
  id,
  className,
  hasArrow = true,
  offset = 10,
  anchor,
  isOpen,
  hide,
}: TooltipPanelProps) {
  const state = useMemo(
    () => ({
      isOpen,
      shouldSkipAnimation: false,
      // Opening is decided by `useTooltipAnchor` alone, so a request to open from the library does
      // nothing.
      open: () => undefined,
      // Only an immediate close is handled here: the pointer may return from the bubble to its anchor, which
      // `useTooltipAnchor` watches.
      close: (isImmediate?: boolean) => {
        if (isImmediate) hide()
      },
    }),
    [isOpen, hide],
  )
  // The library takes a ref, but the anchor is a plain element. The ref object stays the same
  // until the anchor changes.
  const triggerRef = useMemo(() => ({ current: anchor }), [anchor])

  return (
    <TooltipTriggerStateContext value={state}>
      <Tooltip
        triggerRef={triggerRef}
        placement={(anchor.getAttribute('data-tooltip-place') ?? 'top') as TooltipProps['placement']}
        offset={offset}
        className={classNames(styles.bubble, className)}
        render={bubble => <div {...bubble} id={id} />}
      >
        {hasArrow && (
          <OverlayArrow>
            <svg className={styles.arrow} width={12} height={12} viewBox="0 0 12 12" aria-hidden>
              <path d="m0 0 6 6 6-6" />
            </svg>
          </OverlayArrow>
        )}
        <span>{anchor.getAttribute('data-tooltip-content')}</span>
      </Tooltip>
    </TooltipTriggerStateContext>
  )
}
