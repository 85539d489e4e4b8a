import type { ReactNode } from 'react'
import { CalendarIcon } from '@/assets/icons/legacy/CalendarIcon'
import { Button } from '@/components/atoms/Button/Button'
import { Calendar, type CalendarTileProps } from '@/components/molecules/Calendar/Calendar'
import { Modal } from '@/components/molecules/Modal/Modal'
import { Size } from '@/config/constants'
import { toIsoDateString, toLocalDate } from '@/helpers/dateTime'
import { useLabel } from '@/helpers/hooks/useLabel'
import { useToggle } from '@/helpers/hooks/useToggle'

interface DayButtonProps {
  day: string
  onChange: (day: string) => void
  /** Of the window with the calendar. */
  title?: string
  /** The first and the last day to choose. */
  limits?: Pick<CalendarTileProps, 'minDate' | 'maxDate'>
  /** Stands beside the icon. */
  children?: ReactNode
  'data-testid'?: string
}

/** Opens a calendar for the choice of another day. */
export function DayButton({ day, onChange, title, limits, children, 'data-testid': testId }: DayButtonProps) {
  const label = useLabel()
  const calendar = useToggle()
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
        data-testid={testId}
        onClick={calendar.toggleOn}
      >
        {children}
      </Button>
      <Modal
        title={title ?? label('calendar', { textTransform: 'capitalize' })}
        isOpen={calendar.state}
        onDismiss={calendar.toggleOff}
      >
        <Calendar {...limits} value={toLocalDate(day)} onChange={pick} />
      </Modal>
    </>
  )
}
