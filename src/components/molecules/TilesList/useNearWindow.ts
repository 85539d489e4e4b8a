import { startTransition, useEffect, useState, type RefObject } from 'react'

/** Screens above and below the visible part that count as near. */
const MARGIN = '300%'

/** Whether an element is in view or soon will be, and how high it was when it last moved away. */
export function useNearWindow(target: RefObject<HTMLElement | null>, isNearAtFirst: boolean) {
  const [isNear, setIsNear] = useState(isNearAtFirst)
  const [lastHeight, setLastHeight] = useState<number>()

  useEffect(() => {
    const element = target.current
    if (!element) return undefined

    const follow = (entries: IntersectionObserverEntry[]) => {
      const entry = entries.at(-1)
      // Who works in it with the keyboard keeps the place.
      if (!entry || (!entry.isIntersecting && element.contains(document.activeElement))) return
      startTransition(() => {
        if (!entry.isIntersecting) setLastHeight(entry.boundingClientRect.height)
        setIsNear(entry.isIntersecting)
      })
    }
    const observer = new IntersectionObserver(follow, { root: getScroller(element), rootMargin: MARGIN })
    observer.observe(element)
    return () => observer.disconnect()
  }, [target])

  return { isNear, lastHeight }
}

/** The element whose scrolling moves this one; none when the window itself scrolls. */
function getScroller(element: HTMLElement): HTMLElement | null {
  const parent = element.parentElement
  if (!parent || parent === document.body) return null
  return /auto|scroll/.test(getComputedStyle(parent).overflowY) ? parent : getScroller(parent)
}
