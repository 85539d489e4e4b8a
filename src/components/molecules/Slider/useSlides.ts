import { useRef, useState, type SyntheticEvent } from 'react'

const MOVE_DURATION = 300

/** Keeps the index of the first visible slide between 0 and `lastIndex`. */
export function useSlides(lastIndex: number) {
  const [wantedIndex, setWantedIndex] = useState(0)
  const movingUntil = useRef(0)
  const index = Math.min(wantedIndex, lastIndex)

  const moveTo = (target: number) => {
    movingUntil.current = performance.now() + MOVE_DURATION
    setWantedIndex(Math.max(0, Math.min(target, lastIndex)))
  }

  /** Ignores the click that browsers fire at the end of a swipe. */
  const stopClickWhileMoving = (event: SyntheticEvent) => {
    if (performance.now() >= movingUntil.current) return
    event.preventDefault()
    event.stopPropagation()
  }

  return { index, moveTo, stopClickWhileMoving }
}
