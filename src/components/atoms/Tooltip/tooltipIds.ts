/** The ids of the shared bubbles. */
export const TOOLTIP_IDS = {
  DEFAULT: 'default-styled-tooltip',
  SIDEBAR_TOOLTIP: 'sidebar-styled-tooltip',
} as const
export type TooltipId = (typeof TOOLTIP_IDS)[keyof typeof TOOLTIP_IDS]
