import { Calendar, type CalendarTileProps } from '@/components/molecules/Calendar/Calendar'
import { Modal } from '@/components/molecules/Modal/Modal'
import { toIsoDateString, toLocalDate } from '@/helpers/dateTime'

export interface DayDialogProps {
  title: string
  day: string
  /** The first and the last day to choose. */
  limits?: Pick<CalendarTileProps, 'minDate' | 'maxDate'> | undefined
  onChange: (day: string) => void
  onDismiss: () => void
}

export default function DayDialog({ title, day, limits, onChange, onDismiss }: DayDialogProps) {
  const pick = (date: Date) => {
    onDismiss()
    onChange(toIsoDateString(date))
  }
  return (
    <Modal isOpen title={title} onDismiss={onDismiss}>
      <Calendar {...limits} value={toLocalDate(day)} onChange={pick} />
    </Modal>
  )
}
