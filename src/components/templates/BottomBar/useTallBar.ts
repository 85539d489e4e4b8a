import { useCallback, useState } from 'react'

/** Whether a bar takes so much of the window, as with large letters, that it must not float over the rest. */
export function useTallBar() {
  const [isTall, setIsTall] = useState(false)
  const tallBarRef = useCallback((bar: HTMLElement | null) => {
    if (!bar) return undefined
    // Out of the way its words may wrap otherwise; the lower limit keeps it from going to and fro.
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
