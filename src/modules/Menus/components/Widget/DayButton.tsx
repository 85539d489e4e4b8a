/*
 * Shows an icon button whose modal holds a calendar. The day goes in and out as a string, and is a
 * Date only towards the calendar; the caller owns the chosen day, while the open state is kept
 * here.
 */
import { CalendarIcon } from '@/assets/icons/legacy/CalendarIcon'
import { Button } from '@/components/atoms/Button/Button'
import { Calendar } from '@/components/molecules/Calendar/Calendar'
import { Modal } from '@/components/molecules/Modal/Modal'
import { Size } from '@/config/constants'
import { toIsoDateString, toLocalDate } from '@/helpers/dateTime'
import { useLabel } from '@/helpers/hooks/useLabel'
import { useToggle } from '@/helpers/hooks/useToggle'

interface DayButtonProps {
  day: string
  onChange: (day: string) => void
}

/** Opens a calendar for the choice of another day. */
export function DayButton({ day, onChange }: DayButtonProps) {
  const label = useLabel()
  const calendar = useToggle()
  // Closes the modal before the day is reported, so one pick is enough and needs no confirmation.
  const pick = (date: Date) => {
    calendar.toggleOff()
    onChange(toIsoDateString(date))
  }
  return (
    <>
      <Button
        size={Size.SMALL}
        affix={CalendarIcon}
        srOnlyText={label('calendar')}
        onClick={calendar.toggleOn}
      />
      <Modal
        title={label('calendar', { textTransform: 'capitalize' })}
        isOpen={calendar.state}
        onDismiss={calendar.toggleOff}
      >
        <Calendar value={toLocalDate(day)} onChange={pick} />
      </Modal>
    </>
  )
}
