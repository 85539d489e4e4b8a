import { useRef } from 'react'
import type { Label } from '@/helpers/hooks/useLabel'
import { useSingleRun } from '@/helpers/hooks/useSingleRun'
import { logError } from '@/telemetry/logError'
import { toast } from '@/telemetry/toast'
import { downloadEvent } from '../helpers/downloadEvent'
import type { EventDetails } from '../types/event'

const DOUBLE_CLICK_MS = 500

export function useCalendarExport(event: EventDetails, label: Label) {
  // While the phone's calendar editor is open, a second press would open another one.
  const { run } = useSingleRun()
  // In a browser the run ends at once, so a double click would save the file twice.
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
