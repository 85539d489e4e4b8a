import { useEffect, useState, type RefObject } from 'react'

/** Distance from the end, in pixels, at which it counts as reached. */
const TOLERANCE = 10

/** Whether a row can be scrolled further to the left and to the right. */
export function useScrollableSides(line: RefObject<HTMLElement | null>) {
  const [left, setLeft] = useState(false)
  const [right, setRight] = useState(false)

  useEffect(() => {
    const element = line.current
    if (!element) return undefined

    const update = () => {
      setLeft(element.scrollLeft > 0)
      setRight(element.scrollWidth - element.clientWidth - element.scrollLeft > TOLERANCE)
    }
    const observer = new ResizeObserver(update)
    for (const observed of [element, ...element.children]) observer.observe(observed)
    element.addEventListener('scroll', update, { passive: true })
    return () => {
      observer.disconnect()
      element.removeEventListener('scroll', update)
    }
  }, [line])

  return { left, right }
}
