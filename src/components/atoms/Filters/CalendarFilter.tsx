/*
 * Offers a button that opens a calendar in a modal, followed by a button for each option. Day and
 * options share one selected value, which is read as a day only if it is not the value of an
 * option. A picked day goes to `onChange` as an ISO date string, the form in which it is read back
 * on the next render.
 */
import { useState } from 'react'
import { CalendarIcon } from '@/assets/icons/legacy/CalendarIcon'
import { Button, ButtonLook } from '@/components/atoms/Button/Button'
import { Calendar } from '@/components/molecules/Calendar/Calendar'
import { Modal } from '@/components/molecules/Modal/Modal'
import { Size } from '@/config/constants'
import { formatDate, toIsoDateString, toLocalDate } from '@/helpers/dateTime'
import { useToday } from '@/helpers/hooks/useToday'
import { partId } from '@/helpers/partId'
import type { FilterControlProps } from './filterProps'
import styles from './Filters.module.css'
import { OptionButton } from './OptionButton'

/** Filters by a day from a calendar, or by one of the options next to it. */
export function CalendarFilter(props: FilterControlProps) {
  const { filter, options, selectedValues, label, languageCode, onChange, testId } = props
  const [isOpen, setIsOpen] = useState(false)
  const today = useToday()
  // Only the first selected value counts, since the filter holds either one day or one option.
  const [selected] = selectedValues
  const isOption = options.some(({ value }) => value === selected)
  // Options are ruled out before parsing because their values need not be dates. With '2024-03-05'
  // selected and no such option, `day` is March 5, and the calendar button shows it and looks
  // chosen.
  const day = selected && !isOption ? toLocalDate(selected) : undefined

  // Closes the modal itself, as picking a day does not go through `onDismiss`.
  const pickDay = (picked: Date) => {
    setIsOpen(false)
    onChange(toIsoDateString(picked))
  }

  // The calendar marks the chosen day, nothing while an option is chosen, and today if nothing is
  // selected. Today is only a starting point: it is not reported until it is picked, and the
  // button stays unselected.
  return (
    <>
      <Button
        look={day ? ButtonLook.PRIMARY : ButtonLook.SECONDARY_INLINE}
        size={Size.SMALL}
        className={day ? undefined : styles.unselected}
        affix={CalendarIcon}
        srOnlyText={label('calendar')}
        data-cy="filter-option-expanded-calendar"
        data-testid={partId(testId, 'filter-option-expanded-calendar')}
        onClick={() => setIsOpen(true)}
      >
        {day && formatDate(day, languageCode)}
      </Button>
      {options.map(option => (
        <OptionButton
          key={option.value}
          label={option.label}
          isSelected={option.value === selected}
          data-testid={partId(testId, 'filter-option-expanded')}
          onPress={() => onChange(option.value)}
        />
      ))}
      <Modal
        id="calendar_modal"
        isOpen={isOpen}
        title={label('calendar', { textTransform: 'capitalize' })}
        data-testid={partId(testId, 'filter-modal')}
        onDismiss={() => setIsOpen(false)}
      >
        <Calendar
          value={day ?? (isOption ? null : toLocalDate(today))}
          minDetail="month"
          minDate={filter.minDate}
          maxDate={filter.maxDate}
          locale={languageCode}
          tileClassName={filter.tileClassName}
          tileDisabled={filter.tileDisabled}
          onChange={pickDay}
        />
      </Modal>
    </>
  )
}
