import type { Label } from '@/helpers/hooks/useLabel'
import { useSingleRun } from '@/helpers/hooks/useSingleRun'
import { logError } from '@/telemetry/logError'
import { toast } from '@/telemetry/toast'
import { downloadEvent } from '../helpers/downloadEvent'
import type { EventDetails } from '../types/event'

/** Puts a day of the event into the user's calendar, and says so if that fails. */
export function useCalendarExport(event: EventDetails, label: Label) {
  // Until the phone's editor closes, a second press would open another.
  const { run } = useSingleRun()
  return (day: string) =>
    run(async () => {
      try {
        await downloadEvent(event, day, label)
      } catch (error) {
        logError("Can't download calendar event", error)
        toast.error(label('Something went wrong'))
      }
    })
}
