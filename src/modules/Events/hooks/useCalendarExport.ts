import { useRef } from 'react'
import type { Label } from '@/helpers/hooks/useLabel'
import { useSingleRun } from '@/helpers/hooks/useSingleRun'
import { logError } from '@/telemetry/logError'
import { toast } from '@/telemetry/toast'
import { downloadEvent } from '../helpers/downloadEvent'
import type { EventDetails } from '../types/event'

const DOUBLE_CLICK_MS = 500

/** Puts a day of the event into the user's calendar, and says so if that fails. */
export function useCalendarExport(event: EventDetails, label: Label) {
  // Until the phone's editor closes, a second press would open another.
  const { run } = useSingleRun()
  // A browser saves the file at once, so that a double click would save it twice.
  const justExported = useRef<string>(undefined)

  return (day: string) =>
    run(async () => {
      if (justExported.current === day) return
      justExported.current = day
      setTimeout(() => (justExported.current = undefined), DOUBLE_CLICK_MS)
      try {
        await downloadEvent(event, day, label)
      } catch (error) {
        logError("Can't download calendar event", error)
        toast.error(label('Something went wrong'))
      }
    })
}
