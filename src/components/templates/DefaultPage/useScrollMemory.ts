import { useLayoutEffect, type RefObject } from 'react'
import { useLocation } from 'react-router'
import { history } from '@/helpers/history'

/** The scroll position at which the user left each page, by path. */
const positions = new Map<string, number>()

/** Events by which users scroll themselves, which ends the restoring. */
const USER_SCROLL_EVENTS = ['wheel', 'pointerdown', 'keydown']

/**
 * Scrolls to the position as soon as the content is high enough. Returns a function that stops this, and returns the
 * position if it was never reached.
 */
function restore(position: number, content: HTMLElement) {
  let missedPosition: number | undefined = position
  const growth = new ResizeObserver(() => {
    content.scrollTo(0, position)
    if (content.scrollTop >= position - 1) stop()
  })
  function stop() {
    missedPosition = undefined
    growth.disconnect()
    for (const event of USER_SCROLL_EVENTS) content.removeEventListener(event, stop)
  }
  for (const event of USER_SCROLL_EVENTS) content.addEventListener(event, stop, { passive: true })
  for (const child of content.children) growth.observe(child)
  return () => {
    const missed = missedPosition
    stop()
    return missed
  }
}

/**
 * Restores the scroll position when the user goes back to a page; other pages open at the top. `main` is a child of the
 * scrolling element.
 */
export function useScrollMemory(main: RefObject<HTMLElement | null>) {
  const { pathname } = useLocation()

  useLayoutEffect(() => {
    const content = main.current?.parentElement
    if (!content) return undefined
    const position = history.isComingBack ? positions.get(pathname) : undefined
    const stopRestoring = position ? restore(position, content) : undefined
    return () => {
      positions.set(pathname, stopRestoring?.() ?? content.scrollTop)
      content.scrollTo(0, 0)
    }
  }, [main, pathname])
}
