import { useCallback, useState } from 'react'

const GAP = 16

/** Measures a floating bar. `barSpace` is the space in pixels that the page has to leave for it below its content. */
export function useBottomBarSpace() {
  const [barSpace, setBarSpace] = useState(0)

  const bottomBarRef = useCallback((bar: HTMLElement | null) => {
    if (!bar) return undefined
    const measure = () => setBarSpace(bar.offsetHeight && bar.offsetHeight + GAP)
    // Before the first frame, as the page may open at its end.
    measure()
    const observer = new ResizeObserver(measure)
    observer.observe(bar)
    return () => {
      observer.disconnect()
      setBarSpace(0)
    }
  }, [])

  return { barSpace, bottomBarRef }
}
