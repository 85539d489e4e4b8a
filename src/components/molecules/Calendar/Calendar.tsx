import { DataNotLoaded } from '@/components/molecules/DataNotLoaded/DataNotLoaded'
import { lazyPart } from '@/helpers/lazyPart'
import styles from './Calendar.module.css'
import { CalendarLoader } from './CalendarLoader'
import type { CalendarView } from './calendarPeriods'

const CalendarPanel = lazyPart(() => import('./CalendarPanel'), {
  Waiting: CalendarLoader,
  Failed: DataNotLoaded,
})

interface CalendarTile {
  date: Date
  view: CalendarView
}

export interface CalendarTileProps {
  /** The selected day. If undefined, the calendar keeps the selection itself. */
  value?: Date | null
  minDate?: Date
  maxDate?: Date
  /** A language code. */
  locale?: string
  /** The class "highlighted" puts a dot under the tile. */
  tileClassName?: (tile: CalendarTile) => string | null | undefined
  tileDisabled?: (tile: CalendarTile) => boolean
}

export interface CalendarProps extends CalendarTileProps {
  onChange?: (day: Date) => void
  /** The least detailed view that the user can switch to. */
  minDetail?: CalendarView
  /** The most detailed view, in which a date is picked. */
  maxDetail?: CalendarView
  'data-testid'?: string
}

/** A calendar to pick a day from. The control loads when the first calendar is shown. */
export function Calendar(props: CalendarProps) {
  return (
    <div className={styles.calendar}>
      <CalendarPanel {...props} />
    </div>
  )
}
