import { useCallback, useState } from 'react'
import { BottomBarPosition, type BottomBarConfig } from './BottomBar'

const GAP = 16

/** Measures a floating bar. `barSpace` is the space in pixels that the page has to leave for it below its content. */
export function useBottomBarSpace(bottomBar: BottomBarConfig | undefined) {
  const [barSpace, setBarSpace] = useState(0)
  const isDynamic = bottomBar !== undefined && bottomBar.position !== BottomBarPosition.STATIC

  const bottomBarRef = useCallback(
    (bar: HTMLElement | null) => {
      if (!bar || !isDynamic) return undefined
      const observer = new ResizeObserver(() => setBarSpace(bar.offsetHeight && bar.offsetHeight + GAP))
      observer.observe(bar)
      return () => {
        observer.disconnect()
        setBarSpace(0)
      }
    },
    [isDynamic],
  )

  return { barSpace, bottomBarRef }
}
