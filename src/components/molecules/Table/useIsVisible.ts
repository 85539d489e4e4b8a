/*
 * Tells whether an element is in view, going by the newest entry of each batch and starting with
 * false until the observer reports.
 */
import { useEffect, useState, type RefObject } from 'react'

export function useIsVisible(element: RefObject<Element | null>) {
  const [isVisible, setIsVisible] = useState(false)
  useEffect(() => {
    const observer = new IntersectionObserver(entries =>
      setIsVisible(entries.at(-1)?.isIntersecting ?? false),
    )
    if (element.current) observer.observe(element.current)
    return () => observer.disconnect()
  }, [element])
  return isVisible
}
