import { startTransition, useEffect, useState, type RefObject } from 'react'

/** The distance above and below the viewport that counts as near: three times its height. */
const MARGIN = '300%'

/** Whether an element is in or near the viewport, and its height when it last was. */
export function useNearWindow(target: RefObject<HTMLElement | null>, isNearAtFirst: boolean) {
  const [isNear, setIsNear] = useState(isNearAtFirst)
  const [lastHeight, setLastHeight] = useState<number>()

  useEffect(() => {
    const element = target.current
    if (!element) return undefined

    const follow = (entries: IntersectionObserverEntry[]) => {
      const entry = entries.at(-1)
      // An element that contains the focus stays rendered.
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

/** The closest ancestor that scrolls; null if the window itself does. */
function getScroller(element: HTMLElement): HTMLElement | null {
  const parent = element.parentElement
  if (!parent || parent === document.body) return null
  return /auto|scroll/.test(getComputedStyle(parent).overflowY) ? parent : getScroller(parent)
}
