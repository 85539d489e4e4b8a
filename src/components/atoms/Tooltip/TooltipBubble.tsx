import { lazyPart } from '@/helpers/lazyPart'
import type { TooltipPanelProps } from './TooltipPanel'
import { useTooltipAnchor } from './useTooltipAnchor'

/** Loaded with the first tooltip. If that fails, the page works without it. */
const TooltipPanel = lazyPart(() => import('./TooltipPanel'))

interface TooltipBubbleProps extends Pick<TooltipPanelProps, 'id' | 'className' | 'hasArrow' | 'offset'> {
  showDelay?: number
}

/** Shows the tooltip of any anchor whose `data-tooltip-id` is the id of this bubble. */
export function TooltipBubble({ showDelay = 0, ...look }: TooltipBubbleProps) {
  const { anchor, isOpen, hide } = useTooltipAnchor(look.id, showDelay)
  return anchor && <TooltipPanel {...look} anchor={anchor} isOpen={isOpen} hide={hide} />
}
