/*
 * Offers two ways on from an event's dates: the full range, which opens the calendar, and the next
 * date, which is exported directly. EventDates decides whether it is open and owns the chosen day,
 * so an export from here also preselects that day in the calendar.
 */
import { CalendarIcon } from '@/assets/icons/legacy/CalendarIcon'
import { ChevronRightIcon } from '@/assets/icons/legacy/ChevronRightIcon'
import { List } from '@/components/molecules/List/List'
import { Modal } from '@/components/molecules/Modal/Modal'
import { formatDate } from '@/helpers/dateTime'
import { readDay } from '@/helpers/readDateTime'
import { formatTimes } from '../../helpers/eventTimes'
import { useEventTranslation } from '../../hooks/useEventTranslation'
import type { EventDetails } from '../../types/event'
import styles from './EventDates.module.css'

interface EventDatesModalProps {
  eventDetails: EventDetails
  languageCode: string
  /**
   * An ISO day that is known to exist, as EventDates renders nothing without one. It is the last
   * resort for the range too.
   */
  nextDate: string
  isSeeAllDatesModalOpen: boolean
  closeSeeAllDatesModal: () => void
  /** Replaces this modal with the calendar. */
  allDatesOn: () => void
  setSelectedDate: (day: string) => void
  downloadEvent: (day: string) => unknown
}

const icons = [{ icon: CalendarIcon }, { icon: ChevronRightIcon, endIcon: true }]

export function EventDatesModal(props: EventDatesModalProps) {
  const { eventDetails, languageCode, nextDate, allDatesOn, setSelectedDate, downloadEvent } = props
  const label = useEventTranslation('EventDetails')
  const { startDate, endDate, eventDates } = eventDetails
  // The default applies when the day is undefined, so an end of the range that can't be determined
  // shows the next date.
  const write = (day: Date | string = nextDate) => formatDate(day, languageCode)
  // Start and end are text that may be empty or unreadable. The event's days then stand in, first
  // and last in the order of the answer.
  const firstDay = readDay(startDate) ?? eventDates.at(0)
  const lastDay = readDay(endDate) ?? eventDates.at(-1)
  // An event without a start time drops out of the list here, which leaves the date without a
  // trailing comma.
  const nextTime = [write(nextDate), formatTimes(eventDetails)?.start].filter(Boolean).join(', ')

  return (
    <Modal
      id="seeAllDates_modal"
      title={label('Ref: See all dates', { textTransform: 'capitalize' })}
      isOpen={props.isSeeAllDatesModalOpen}
      onDismiss={props.closeSeeAllDatesModal}
    >
      <List
        items={[
          {
            id: 'allDatesListItem',
            icons,
            label: (
              <span className={styles.text}>
                {label('Ref: From')} <b>{write(firstDay)}</b> {label('Ref: to')} <b>{write(lastDay)}</b>
              </span>
            ),
            action: allDatesOn,
          },
          {
            id: 'addToCalendarListItem',
            icons,
            label: (
              <span className={styles.text}>
                {label('Ref: Coming date')} <b>{nextTime}</b>
                <span className={styles.export}>{label('Ref: Add to calendar')}</span>
              </span>
            ),
            // Stores the day before exporting it, so that the calendar shows the same choice
            // later. The result of the export is handed back to the caller of the action.
            action: () => {
              setSelectedDate(nextDate)
              return downloadEvent(nextDate)
            },
          },
        ]}
      />
    </Modal>
  )
}
