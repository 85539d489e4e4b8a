import { TOOLTIP_IDS } from './tooltipIds'
import { TooltipBubble } from './TooltipBubble'

/** The bubbles that tooltips all over the page share. */
export const TooltipWrapper = () => (
  <>
    <TooltipBubble id={TOOLTIP_IDS.DEFAULT} />
    <TooltipBubble id={TOOLTIP_IDS.SIDEBAR_TOOLTIP} offset={40} />
  </>
)
