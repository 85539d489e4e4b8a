import { useEffect, useRef } from 'react'

const FOCUS_DELAY = 1000

/** Moves the keyboard focus to the element once the page around it has settled. */
export function useDelayedFocus<Target extends HTMLElement>(isWanted: boolean) {
  const target = useRef<Target>(null)
  useEffect(() => {
    const timer = isWanted ? setTimeout(() => target.current?.focus(), FOCUS_DELAY) : undefined
    return () => clearTimeout(timer)
  }, [isWanted])
  return target
}
