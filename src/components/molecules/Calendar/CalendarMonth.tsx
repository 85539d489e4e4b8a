import {
  Calendar as AriaCalendar,
  CalendarCell,
  CalendarGrid,
  CalendarGridBody,
  CalendarGridHeader,
  CalendarHeaderCell,
} from 'react-aria-components/Calendar'
import { I18nProvider } from 'react-aria-components/I18nProvider'
import { classNames } from '@/helpers/classNames'
import type { CalendarTileProps } from './Calendar'
import styles from './Calendar.module.css'
import { toCalendarDate, toLocalDay } from './calendarDates'
import { formatMonth } from './calendarPeriods'

interface CalendarMonthProps extends CalendarTileProps {
  shown: Date
  onShow: (day: Date) => void
  onPick: (day: Date) => void
  /** The user came from the months of the year, whose tile had the focus. */
  takesFocus: boolean
}

export function CalendarMonth({
  value,
  minDate,
  maxDate,
  locale,
  tileClassName,
  tileDisabled,
  shown,
  onShow,
  onPick,
  takesFocus,
}: CalendarMonthProps) {
  return (
    <I18nProvider locale={locale}>
      <AriaCalendar
        aria-label={formatMonth(shown, locale)}
        value={value && toCalendarDate(value)}
        minValue={minDate && toCalendarDate(minDate)}
        maxValue={maxDate && toCalendarDate(maxDate)}
        focusedValue={toCalendarDate(shown)}
        // oxlint-disable-next-line jsx-a11y/no-autofocus -- the tile that had the focus has just gone
        autoFocus={takesFocus}
        isDateUnavailable={day => tileDisabled?.({ date: toLocalDay(day), view: 'month' }) ?? false}
        onFocusChange={day => onShow(toLocalDay(day))}
        onChange={day => onPick(toLocalDay(day))}
      >
        <CalendarGrid weekdayStyle="short" className={styles.days}>
          <CalendarGridHeader>
            {weekday => (
              <CalendarHeaderCell>{weekday.charAt(0).toLocaleUpperCase(locale)}</CalendarHeaderCell>
            )}
          </CalendarGridHeader>
          <CalendarGridBody>
            {day => (
              <CalendarCell
                date={day}
                className={classNames(styles.day, tileClassName?.({ date: toLocalDay(day), view: 'month' }))}
              />
            )}
          </CalendarGridBody>
        </CalendarGrid>
      </AriaCalendar>
    </I18nProvider>
  )
}
