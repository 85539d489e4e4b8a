import { useWindowSize } from './useWindowSize'

/** Whether pages stand in two columns. */
export const useIsWideWindow = () => useWindowSize().width >= 1024
