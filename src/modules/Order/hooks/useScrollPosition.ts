import { useLayoutEffect, useRef } from 'react'
import { useLocation } from 'react-router'

/** By history entry, since the same list opened twice has two places, and by path for the way back. */
const positions = new Map<string, number>()

/** Brings a list, once it is there, back to where the user left it. */
export function useScrollPosition(isListThere: boolean) {
  const contentRef = useRef<HTMLDivElement>(null)
  const { key, pathname, state } = useLocation()
  // The title bar's way back makes a new entry of its own.
  const isWayBack = (state as { fromBackButton?: boolean } | null)?.fromBackButton === true
  const place = isWayBack ? pathname : key

  useLayoutEffect(() => {
    const top = positions.get(place)
    if (!isListThere || top === undefined) return
    contentRef.current?.scrollTo({ top, behavior: 'instant' })
    positions.delete(place)
  }, [isListThere, place])

  return {
    contentRef,
    saveScrollPosition: () => {
      const top = contentRef.current?.scrollTop ?? 0
      positions.set(key, top).set(pathname, top)
    },
  }
}
