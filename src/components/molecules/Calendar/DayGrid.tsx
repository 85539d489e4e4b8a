import type { CalendarDate, DateDuration } from '@internationalized/date'
import {
  CalendarCell,
  CalendarGrid,
  CalendarGridBody,
  CalendarGridHeader,
  CalendarHeaderCell,
} from 'react-aria-components/Calendar'
import { classNames } from '@/helpers/classNames'
import styles from './DayGrid.module.css'

interface DayGridProps {
  /** Distance from the first visible month. */
  offset?: DateDuration
  dayClassName?: (day: CalendarDate) => string | null | undefined
}

/** The days of one month, in a calendar for single days or ranges. */
export const DayGrid = ({ offset, dayClassName }: DayGridProps) => (
  <CalendarGrid offset={offset} weekdayStyle="short" className={styles.days}>
    <CalendarGridHeader>
      {weekday => <CalendarHeaderCell>{weekday.charAt(0).toUpperCase()}</CalendarHeaderCell>}
    </CalendarGridHeader>
    <CalendarGridBody>
      {day => <CalendarCell date={day} className={classNames(styles.day, dayClassName?.(day))} />}
    </CalendarGridBody>
  </CalendarGrid>
)
