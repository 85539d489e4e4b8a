/*
 * Renders one month of the range calendar, a header with its name above the grid of its days. The
 * month comes from the calendar state in the context plus the given index, so this has to be
 * rendered inside a RangeCalendar. When months stand side by side, the first has the button to go
 * back and the last the one to go forward; a single month has both.
 */
import { useContext } from 'react'
import { Button } from 'react-aria-components/Button'
import { RangeCalendarStateContext } from 'react-aria-components/RangeCalendar'
import { CalendarNextLabelIcon } from '@/assets/icons/line/CalendarNextLabelIcon'
import { CalendarPreviousLabelIcon } from '@/assets/icons/line/CalendarPreviousLabelIcon'
import { toLocalDay } from '@/components/molecules/Calendar/calendarDates'
import { formatMonth } from '@/components/molecules/Calendar/calendarPeriods'
import { DayGrid } from '@/components/molecules/Calendar/DayGrid'
import header from '@/components/molecules/Calendar/PeriodHeader.module.css'
import { toLocale } from '@/helpers/dateTime'
import type { Label } from '@/helpers/hooks/useLabel'
import styles from './DateRange.module.css'

interface RangeMonthProps {
  /** Distance in months from the first visible one. */
  index: number
  isLast: boolean
  label: Label
  languageCode: string | undefined
  'data-testid': string
}

/**
 * The slots "previous" and "next" connect the two buttons to the surrounding calendar, which does
 * the paging; they need no press handler of their own.
 */
export function RangeMonth({ index, isLast, label, languageCode, 'data-testid': testId }: RangeMonthProps) {
  // With March 2024 as the first visible month, index 1 gives April 2024. Without a calendar state
  // the title stays blank.
  const firstDay = useContext(RangeCalendarStateContext)?.visibleRange.start.add({ months: index })
  // The index keeps the ids of neighbouring months apart. The buttons extend this id, as in
  // "date-range-picker-header-0-button-prev".
  const headerId = `${testId}-picker-header-${index}`
  return (
    <div>
      <div className={header.header} data-cy={`${testId}-date-picker-header-${index}`} data-testid={headerId}>
        {index === 0 && (
          <Button
            slot="previous"
            className={header.move}
            aria-label={label('Ref: Previous Month')}
            data-testid={`${headerId}-button-prev`}
          >
            <CalendarPreviousLabelIcon />
          </Button>
        )}
        {/* oxlint-disable-next-line jsx-a11y/no-noninteractive-tabindex -- by keyboard, too, the month is read out */}
        <span className={header.title} tabIndex={0}>
          {firstDay && formatMonth(toLocalDay(firstDay), toLocale(languageCode))}
        </span>
        {isLast && (
          <Button
            slot="next"
            className={header.move}
            aria-label={label('Ref: Next Month')}
            data-testid={`${headerId}-button-next`}
          >
            <CalendarNextLabelIcon />
          </Button>
        )}
      </div>
      <DayGrid offset={{ months: index }} dayClassName={() => styles.day} />
    </div>
  )
}
