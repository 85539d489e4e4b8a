import { useCallback, useState } from 'react'

const GAP = 16

/** Measures a floating bar. `barSpace` is the space in pixels that the page has to leave for it below its content. */
export function useBottomBarSpace() {
  const [barSpace, setBarSpace] = useState(0)

  const bottomBarRef = useCallback((bar: HTMLElement | null) => {
    if (!bar) return undefined
    const observer = new ResizeObserver(() => setBarSpace(bar.offsetHeight && bar.offsetHeight + GAP))
    observer.observe(bar)
    return () => {
      observer.disconnect()
      setBarSpace(0)
    }
  }, [])

  return { barSpace, bottomBarRef }
}
