import { Calendar as AriaCalendar } from 'react-aria-components/Calendar'
import { I18nProvider } from 'react-aria-components/I18nProvider'
import type { CalendarTileProps } from './Calendar'
import { toCalendarDate, toLocalDay } from './calendarDates'
import { DayGrid } from './DayGrid'

interface CalendarMonthProps extends CalendarTileProps {
  shown: Date
  onShow: (day: Date) => void
  onPick: (day: Date) => void
  /** Whether the user has just picked this month in the year view, whose tile had the focus. */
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
        <DayGrid dayClassName={day => tileClassName?.({ date: toLocalDay(day), view: 'month' })} />
      </AriaCalendar>
    </I18nProvider>
  )
}
