/*
 * Renders one bus as a list item with its departure, arrival, itinerary and duration. The duration
 * is left out only when it is undefined, so a bus of 0 minutes still shows one.
 */
import { ClockIcon } from '@/assets/icons/legacy/ClockIcon'
import { TIME_FORMAT } from '@/config/constants'
import { classNames } from '@/helpers/classNames'
import { formatAs } from '@/helpers/dateTime'
import type { Label } from '@/helpers/hooks/useLabel'
import type { BusSchedule } from '../../types/bus'
import styles from './SchedulesList.module.css'

/**
 * The arrival includes its day, which makes it clear when a bus arrives after midnight.
 */
const ARRIVAL_FORMAT = `DD/MM/YYYY - ${TIME_FORMAT}`

/**
 * A missing or empty time becomes "?" and never reaches `formatAs`, so a bus with an unknown time
 * is still listed.
 */
const format = (time: string | undefined, pattern: string) => (time ? formatAs(time, pattern) : '?')

/** Shows the times in the device's time zone. */
export const ScheduleItem = ({ schedule, label }: { schedule: BusSchedule; label: Label }) => (
  <li className={styles.item}>
    <p className="bodyMBold">{`${label('Ref: Departure')} : ${format(schedule.departure, TIME_FORMAT)}`}</p>
    <p className={classNames('bodySDefault', styles.arrival)}>
      {`${label('Ref: Arrivals')} : ${format(schedule.arrival, ARRIVAL_FORMAT)}`}
    </p>
    <p className="bodySDefault">{schedule.itinerary}</p>
    {schedule.durationMins !== undefined && (
      <p className={classNames('bodySBold', styles.duration)}>
        <ClockIcon aria-hidden width={16} height={16} />
        <span>{`${schedule.durationMins} ${label('Ref: minutes')}`}</span>
      </p>
    )}
  </li>
)
