import { WINDOW_WIDTHS } from '@/config/windowWidths'
import { useWindowSize } from './useWindowSize'

/** Whether the window is wide enough for pages with two columns. */
export const useIsWideWindow = () => useWindowSize().width >= WINDOW_WIDTHS.desk
