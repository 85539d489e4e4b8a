/*
 * Redraws a component whenever the words for a date may have changed.
 */
import { useEffect, useReducer } from 'react'
import type { Label } from '@/helpers/hooks/useLabel'
import { useLanguage } from '../../hooks/useLanguage'
import { getNextUpdate, getRelativeTime } from './relativeTime'

/** Updates the words of `getRelativeTime` as time passes. */
export function useRelativeTime(date: string, label: Label) {
  const { currentLanguageCode } = useLanguage()
  const [, redraw] = useReducer((count: number) => count + 1, 0)

  useEffect(() => {
    let timer: ReturnType<typeof setTimeout>
    function waitForChange() {
      // The delay grows with the age, so each timeout starts the next one with a new delay.
      // `timer` holds the latest, which is the one to clear.
      timer = setTimeout(() => {
        redraw()
        waitForChange()
      }, getNextUpdate(date))
    }
    waitForChange()
    return () => clearTimeout(timer)
  }, [date])

  return { text: getRelativeTime(date, currentLanguageCode, label) }
}
