import { TOOLTIP_IDS } from './tooltipIds'
import { TooltipBubble } from './TooltipBubble'

/** The shared tooltip bubbles, rendered once for all pages. */
export const TooltipWrapper = () => (
  <>
    <TooltipBubble id={TOOLTIP_IDS.DEFAULT} />
    <TooltipBubble id={TOOLTIP_IDS.SIDEBAR_TOOLTIP} offset={40} />
  </>
)
