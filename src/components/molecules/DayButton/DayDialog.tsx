/*
 * Shows a calendar in a modal and returns the picked day as a string. It has no open state of its
 * own: it is open while mounted, so the parent has to unmount it in onDismiss.
 */
import { Calendar, type CalendarTileProps } from '@/components/molecules/Calendar/Calendar'
import { Modal } from '@/components/molecules/Modal/Modal'
import { toIsoDateString, toLocalDate } from '@/helpers/dateTime'

export interface DayDialogProps {
  title: string
  day: string | undefined
  /** Returns the first and last day that can be picked. Called when the calendar opens. */
  getLimits?: (() => Pick<CalendarTileProps, 'minDate' | 'maxDate'>) | undefined
  onChange: (day: string) => void
  onDismiss: () => void
}

export default function DayDialog({ title, day, getLimits, onChange, onDismiss }: DayDialogProps) {
  const pick = (date: Date) => {
    // The closing is requested before the caller reacts to the new day.
    onDismiss()
    onChange(toIsoDateString(date))
  }
  // Without getLimits, undefined is spread, which adds no props.
  return (
    <Modal id="calendar_modal" isOpen title={title} onDismiss={onDismiss}>
      <Calendar {...getLimits?.()} value={day ? toLocalDate(day) : null} onChange={pick} />
    </Modal>
  )
}
