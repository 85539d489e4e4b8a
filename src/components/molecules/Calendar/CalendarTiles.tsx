/*
 * Draws one button for each month of a year or each year of a decade. `view` names the whole that
 * is shown, while `period` is the size of a single tile, by which selection and limits are judged.
 * A press only reports the start of the tile; the caller decides whether that is a pick or opens a
 * narrower view.
 */
import { Button } from 'react-aria-components/Button'
import { classNames } from '@/helpers/classNames'
import type { CalendarTileProps } from './Calendar'
import styles from './CalendarTiles.module.css'
import { formatMonth, isPeriodOutside, startOfPeriod, tilesOfPeriod } from './calendarPeriods'

interface CalendarTilesProps extends CalendarTileProps {
  view: 'year' | 'decade'
  shown: Date
  onPick: (start: Date) => void
}

/** The months of a year, or the years of a decade. */
export function CalendarTiles({
  value,
  minDate,
  maxDate,
  locale,
  tileClassName,
  tileDisabled,
  view,
  shown,
  onPick,
}: CalendarTilesProps) {
  // With a value of March 14, 2024, the year view marks the tile that starts on March 1.
  const period = view === 'year' ? 'month' : 'year'
  const text = new Intl.DateTimeFormat(locale, view === 'year' ? { month: 'short' } : { year: 'numeric' })
  return (
    <div className={styles.tiles}>
      {tilesOfPeriod(shown, view).map(date => (
        <Button
          key={date.getTime()}
          className={classNames(styles.tile, tileClassName?.({ date, view }))}
          aria-label={view === 'year' ? formatMonth(date, locale) : undefined}
          aria-pressed={value ? startOfPeriod(value, period).getTime() === date.getTime() : undefined}
          isDisabled={isPeriodOutside(date, period, minDate, maxDate) || tileDisabled?.({ date, view })}
          onPress={() => onPick(date)}
        >
          {text.format(date)}
        </Button>
      ))}
    </div>
  )
}
