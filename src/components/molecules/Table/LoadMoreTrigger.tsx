/*
 * Places an element whose visibility starts a short timer for loading more rows.
 */
import { useEffect, useEffectEvent, useRef } from 'react'
import styles from './Table.module.css'
import { useIsVisible } from './useIsVisible'

const LOAD_DELAY = 100

/** Loads more rows whenever it is visible, as long as there are more. */
export function LoadMoreTrigger({ canLoad, onLoad }: { canLoad: boolean; onLoad: () => void }) {
  const trigger = useRef<HTMLDivElement>(null)
  const isVisible = useIsVisible(trigger)
  // Lets the timer call the latest `onLoad` without making it a dependency, so a new function on
  // each render doesn't restart the delay.
  const load = useEffectEvent(onLoad)

  useEffect(() => {
    if (!isVisible || !canLoad) return undefined
    // If the trigger leaves the view or loading becomes impossible within the delay, the cleanup
    // cancels the call. Scrolling past quickly thus loads nothing.
    const timer = setTimeout(() => load(), LOAD_DELAY)
    return () => clearTimeout(timer)
  }, [isVisible, canLoad])

  return <div ref={trigger} className={styles.trigger} data-testid="load-more-trigger" />
}
