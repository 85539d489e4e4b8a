import { DataNotLoaded } from '@/components/molecules/DataNotLoaded/DataNotLoaded'
import { lazyPart } from '@/helpers/lazyScreen'
import styles from './Calendar.module.css'
import type { CalendarView } from './calendarPeriods'

const CalendarPanel = lazyPart(() => import('./CalendarPanel'), { Failed: DataNotLoaded })

interface CalendarTile {
  date: Date
  view: CalendarView
}

/** What the tiles of every view follow. */
export interface CalendarTileProps {
  /** The chosen day; left out, the calendar remembers the picked one itself. */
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
  /** The widest view that the user can move to. */
  minDetail?: CalendarView
  /** The view whose tiles are picked. */
  maxDetail?: CalendarView
  'data-testid'?: string
}

/** The month calendar; its control is fetched when the first one is shown. */
export function Calendar(props: CalendarProps) {
  return (
    <div className={styles.calendar}>
      <CalendarPanel {...props} />
    </div>
  )
}
