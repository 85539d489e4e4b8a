import { BREAKPOINTS } from '@/config/constants'
import { useWindowSize } from './useWindowSize'

/** Whether the window is wide enough for pages with two columns. */
export const useIsWideWindow = () => useWindowSize().width >= BREAKPOINTS.DESK
