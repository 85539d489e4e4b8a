/*
 * Shows a captioned day picker for the date of the experience, used by both forms. The picker
 * works with ISO day strings and the forms with local `Date` objects, so the value is converted on
 * its way in and out.
 */
import { GroupError } from '@/components/atoms/FieldMessage/GroupError'
import { markRequired } from '@/components/atoms/Form/requiredMark'
import { useGroupName } from '@/components/atoms/Form/useGroupName'
import { DayButton } from '@/components/molecules/DayButton/DayButton'
import { formatDate, toIsoDateString, toLocalDate } from '@/helpers/dateTime'
import { useLanguage } from '@/modules/Core/hooks/useLanguage'

interface ExperienceDateProps {
  caption: string
  required?: boolean
  message?: string
  value: Date | undefined
  onChange: (day: Date) => void
}

/**
 * A function, so that each call takes the current day as the limit.
 */
const untilToday = () => ({ maxDate: new Date() })

export function ExperienceDate({ caption, required, message, value, onChange }: ExperienceDateProps) {
  const { currentLanguageCode } = useLanguage()
  // The second argument is only true for a required date that is still empty.
  const name = useGroupName(caption, required && !value)
  return (
    <fieldset {...name} className="mb-M">
      <p className="bodySBold mb-S">{markRequired(caption, required)}</p>
      <DayButton
        day={value && toIsoDateString(value)}
        getLimits={untilToday}
        onChange={day => onChange(toLocalDate(day))}
      >
        {value && formatDate(value, currentLanguageCode)}
      </DayButton>
      <GroupError>{message}</GroupError>
    </fieldset>
  )
}
