/*
 * Shows the title of the current period between two buttons that lead to its neighbours. It holds
 * no state of its own: both neighbours follow from `shown` and `view` at each render, and a press
 * hands the start of the new period to `onMove`. A neighbour that lies wholly outside the limits
 * has its button disabled.
 */
import { Button } from 'react-aria-components/Button'
import { CalendarNextLabelIcon } from '@/assets/icons/line/CalendarNextLabelIcon'
import { CalendarPreviousLabelIcon } from '@/assets/icons/line/CalendarPreviousLabelIcon'
import { useAnnouncement } from '@/helpers/hooks/useAnnouncement'
import { useLabel } from '@/helpers/hooks/useLabel'
import styles from './PeriodHeader.module.css'
import { formatPeriod, isPeriodOutside, movePeriod, type CalendarView } from './calendarPeriods'

interface CalendarHeaderProps {
  view: CalendarView
  /**
   * Any day of the period; the helpers find the start themselves.
   */
  shown: Date
  locale: string | undefined
  minDate: Date | undefined
  maxDate: Date | undefined
  /**
   * The start may lie before `minDate`: with a limit of March 5, going back from April passes
   * March 1. The caller has to bring it within the limits.
   */
  onMove: (start: Date) => void
  /** Switches to the next less detailed view; undefined in the last one. */
  onWiden: (() => void) | undefined
}

export function CalendarHeader({
  view,
  shown,
  locale,
  minDate,
  maxDate,
  onMove,
  onWiden,
}: CalendarHeaderProps) {
  const label = useLabel()
  // For March 14, 2024 the neighbours start on February 1 and April 1 in the month view, and in
  // 2010 and 2030 in the decade view.
  const previous = movePeriod(shown, view, -1)
  const next = movePeriod(shown, view, 1)
  const title = formatPeriod(shown, view, locale)
  // The day grid announces its month itself; the other views don't.
  useAnnouncement(view !== 'month' && title)
  return (
    <div className={styles.header}>
      <Button
        className={styles.move}
        isDisabled={isPeriodOutside(previous, view, minDate, maxDate)}
        aria-label={view === 'month' ? label('Ref: Previous Month') : formatPeriod(previous, view, locale)}
        onPress={() => onMove(previous)}
      >
        <CalendarPreviousLabelIcon />
      </Button>
      {onWiden ? (
        <Button className={styles.title} onPress={onWiden}>
          <span>{title}</span>
        </Button>
      ) : (
        <span className={styles.title}>{title}</span>
      )}
      <Button
        className={styles.move}
        isDisabled={isPeriodOutside(next, view, minDate, maxDate)}
        aria-label={view === 'month' ? label('Ref: Next Month') : formatPeriod(next, view, locale)}
        onPress={() => onMove(next)}
      >
        <CalendarNextLabelIcon />
      </Button>
    </div>
  )
}
