import type { Label } from '@/helpers/hooks/useLabel'
import { logError } from '@/telemetry/logError'
import { toast } from '@/telemetry/toast'
import { downloadEvent } from '../helpers/downloadEvent'
import type { EventDetails } from '../types/event'

/** Puts a day of the event into the user's calendar, and says so if that fails. */
export const useCalendarExport = (event: EventDetails, label: Label) => async (day: string) => {
  try {
    await downloadEvent(event, day, label)
  } catch (error) {
    logError("Can't download calendar event", error)
    toast.error(label('Something went wrong'))
  }
}
