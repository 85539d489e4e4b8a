import { lazyPart } from '@/helpers/lazyScreen'
import type { TooltipPanelProps } from './TooltipPanel'
import { useTooltipAnchor } from './useTooltipAnchor'

/** Comes with the first tooltip; the page can do without when it does not load. */
const TooltipPanel = lazyPart(() => import('./TooltipPanel'))

interface TooltipBubbleProps extends Pick<TooltipPanelProps, 'id' | 'className' | 'hasArrow' | 'offset'> {
  showDelay?: number
}

/** Shows the text of whichever anchor names this bubble. */
export function TooltipBubble({ showDelay = 0, ...look }: TooltipBubbleProps) {
  const { anchor, isOpen, hide } = useTooltipAnchor(look.id, showDelay)
  return anchor && <TooltipPanel {...look} anchor={anchor} isOpen={isOpen} hide={hide} />
}
