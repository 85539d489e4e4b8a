import { useEffect, useRef } from 'react'

const FOCUS_DELAY = 1000

/** Moves the keyboard focus to the element once the page around it has settled. */
export function useDelayedFocus<Target extends HTMLElement>(isWanted: boolean) {
  const target = useRef<Target>(null)
  useEffect(() => {
    if (!isWanted) return
    const timer = setTimeout(() => target.current?.focus(), FOCUS_DELAY)
    return () => clearTimeout(timer)
  }, [isWanted])
  return target
}
