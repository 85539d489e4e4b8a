import { useCallback, useState } from 'react'

/** Whether a bar is too high to float over the content, for example because of a large font size. */
export function useTallBar() {
  const [isTall, setIsTall] = useState(false)
  const tallBarRef = useCallback((bar: HTMLElement | null) => {
    if (!bar) return undefined
    // A bar that no longer floats may be lower, as its text wraps differently. The second threshold keeps it from
    // switching back and forth.
    const measure = () => setIsTall(wasTall => bar.offsetHeight > window.innerHeight / (wasTall ? 4 : 3))
    const observer = new ResizeObserver(measure)
    observer.observe(bar)
    window.addEventListener('resize', measure)
    return () => {
      observer.disconnect()
      window.removeEventListener('resize', measure)
    }
  }, [])
  return { isTall, tallBarRef }
}
