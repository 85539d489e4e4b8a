/*
 * Keeps the current view and the shown day, and puts the header above either the day grid or the
 * tiles of a wider view. The title leads one view wider, a tile one view narrower; in the
 * `maxDetail` view a tile is the final pick and goes to `onChange`. Header, grid and tiles all
 * move through `show`, which holds the shown day within the limits.
 */
import { useState } from 'react'
import { toLocale } from '@/helpers/dateTime'
import { getCurrentLanguageCode } from '@/helpers/getCurrentLanguageCode'
import type { CalendarProps } from './Calendar'
import { CalendarHeader } from './CalendarHeader'
import { CalendarMonth } from './CalendarMonth'
import { CALENDAR_VIEWS } from './calendarPeriods'
import { CalendarTiles } from './CalendarTiles'

export default function CalendarPanel({
  onChange,
  minDetail = 'decade',
  maxDetail = 'month',
  locale: languageCode = getCurrentLanguageCode(),
  'data-testid': testId = 'calendar',
  ...tileProps
}: CalendarProps) {
  const { value, minDate, maxDate } = tileProps
  const [view, setView] = useState(maxDetail)
  const [shown, setShown] = useState(() => nearestDay(value ?? new Date(), minDate, maxDate))
  // False until a tile has led to a narrower view, so a calendar that opens with its days doesn't
  // take the focus.
  const [hasNarrowed, setHasNarrowed] = useState(false)

  const locale = toLocale(languageCode)
  const wider = view === minDetail ? undefined : CALENDAR_VIEWS[CALENDAR_VIEWS.indexOf(view) + 1]
  const show = (day: Date) => setShown(nearestDay(day, minDate, maxDate))

  const [lastValue, setLastValue] = useState(value)
  // Compares times, as the caller may create a new `Date` at each render. Setting state while
  // rendering makes React start again before the old month is drawn. A cleared value leaves the
  // shown month as it is.
  if (value?.getTime() !== lastValue?.getTime()) {
    setLastValue(value)
    if (value) show(value)
  }

  const pickTile = (start: Date) => {
    show(start)
    const narrower = CALENDAR_VIEWS[CALENDAR_VIEWS.indexOf(view) - 1]
    if (view === maxDetail || !narrower) {
      onChange?.(start)
      return
    }
    setView(narrower)
    setHasNarrowed(true)
  }

  return (
    <div data-testid={testId}>
      <CalendarHeader
        {...{ view, shown, locale, minDate, maxDate }}
        onMove={show}
        onWiden={wider && (() => setView(wider))}
      />
      {view === 'month' ? (
        <CalendarMonth
          {...tileProps}
          {...{ locale, shown }}
          onShow={show}
          onPick={day => onChange?.(day)}
          takesFocus={hasNarrowed}
        />
      ) : (
        <CalendarTiles {...tileProps} {...{ locale, view, shown }} onPick={pickTile} />
      )}
    </div>
  )
}

function nearestDay(day: Date, minDate?: Date, maxDate?: Date) {
  if (minDate && day < minDate) return minDate
  return maxDate && day > maxDate ? maxDate : day
}
