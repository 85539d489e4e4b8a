import { useState } from 'react'
import { CalendarIcon } from '@/assets/icons/legacy/CalendarIcon'
import { Button } from '@/components/atoms/Button/Button'
import { Calendar } from '@/components/molecules/Calendar/Calendar'
import { Modal } from '@/components/molecules/Modal/Modal'
import { Size } from '@/config/constants'
import { formatDate } from '@/helpers/dateTime'
import { useLabel } from '@/helpers/hooks/useLabel'
import { useLanguage } from '@/modules/Core/hooks/useLanguage'

interface ExperienceDateProps {
  caption: string
  value: Date | undefined
  onChange: (day: Date) => void
}

/** The day that the feedback is about; a past one, or today. */
export function ExperienceDate({ caption, value, onChange }: ExperienceDateProps) {
  const label = useLabel()
  const { currentLanguageCode } = useLanguage()
  const [isOpen, setIsOpen] = useState(false)
  const [today, setToday] = useState(() => new Date())
  const open = () => {
    setToday(new Date())
    setIsOpen(true)
  }
  const calendar = label('calendar', { textTransform: 'capitalize' })
  return (
    <div className="mb-M">
      <p className="bodySBold mb-S">{caption}</p>
      <Button size={Size.SMALL} affix={CalendarIcon} onClick={open}>
        {value ? formatDate(value, currentLanguageCode) : calendar}
      </Button>
      <Modal id="calendar_modal" title={calendar} isOpen={isOpen} onDismiss={() => setIsOpen(false)}>
        <Calendar
          value={value ?? null}
          maxDate={today}
          minDetail="decade"
          onChange={day => {
            onChange(day)
            setIsOpen(false)
          }}
        />
      </Modal>
    </div>
  )
}
