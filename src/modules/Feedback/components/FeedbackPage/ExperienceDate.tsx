import { DayButton } from '@/components/molecules/DayButton/DayButton'
import { formatDate, toIsoDateString, toLocalDate } from '@/helpers/dateTime'
import { useLanguage } from '@/modules/Core/hooks/useLanguage'

interface ExperienceDateProps {
  caption: string
  value: Date | undefined
  onChange: (day: Date) => void
}

const untilToday = () => ({ maxDate: new Date() })

export function ExperienceDate({ caption, value, onChange }: ExperienceDateProps) {
  const { currentLanguageCode } = useLanguage()
  return (
    <div className="mb-M">
      <p className="bodySBold mb-S">{caption}</p>
      <DayButton
        day={value && toIsoDateString(value)}
        getLimits={untilToday}
        onChange={day => onChange(toLocalDate(day))}
      >
        {value && formatDate(value, currentLanguageCode)}
      </DayButton>
    </div>
  )
}
