import { WINDOW_WIDTHS } from '@/config/windowWidths'
import { useWindowSize } from './useWindowSize'

/** Whether pages stand in two columns. */
export const useIsWideWindow = () => useWindowSize().width >= WINDOW_WIDTHS.desk
