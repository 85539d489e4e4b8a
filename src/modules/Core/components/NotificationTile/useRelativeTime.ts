import { useEffect, useReducer } from 'react'
import type { Label } from '@/helpers/hooks/useLabel'
import { useLanguage } from '../../hooks/useLanguage'
import { getNextUpdate, getRelativeTime } from './relativeTime'

/** The age of a moment in words, kept current while it is on screen. */
export function useRelativeTime(date: string, label: Label) {
  const { currentLanguageCode } = useLanguage()
  const [, redraw] = useReducer((count: number) => count + 1, 0)

  useEffect(() => {
    let timer: ReturnType<typeof setTimeout>
    function waitForChange() {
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
