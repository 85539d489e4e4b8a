import { useEffect, useState, type RefObject } from 'react'

/** An end this near counts as reached. */
const TOLERANCE = 10

/** To which sides a line can be scrolled. */
export function useScrollableSides(line: RefObject<HTMLElement | null>) {
  const [left, setLeft] = useState(false)
  const [right, setRight] = useState(false)

  useEffect(() => {
    const element = line.current
    if (!element) return undefined

    const look = () => {
      setLeft(element.scrollLeft > 0)
      setRight(element.scrollWidth - element.clientWidth - element.scrollLeft > TOLERANCE)
    }
    const observer = new ResizeObserver(look)
    for (const observed of [element, ...element.children]) observer.observe(observed)
    element.addEventListener('scroll', look, { passive: true })
    return () => {
      observer.disconnect()
      element.removeEventListener('scroll', look)
    }
  }, [line])

  return { left, right }
}
