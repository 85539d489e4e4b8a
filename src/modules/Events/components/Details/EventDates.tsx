/*
 * Shows the next date and the times of an event, and runs the two modals behind it. One state says
 * which modal is open, so they can't both be. Control goes from the button to the list of dates,
 * on to the calendar, and back the same way; the chosen day is kept here because both modals set
 * it. With no next date nothing is shown.
 */
import { useEffect, useRef, useState } from 'react'
import { CalendarIcon } from '@/assets/icons/legacy/CalendarIcon'
import { ClockIcon } from '@/assets/icons/legacy/ClockIcon'
import { TextButton } from '@/components/atoms/TextButton/TextButton'
import { Card } from '@/components/molecules/Card/Card'
import { List } from '@/components/molecules/List/List'
import { formatDate } from '@/helpers/dateTime'
import { useToday } from '@/helpers/hooks/useToday'
import { useLanguage } from '@/modules/Core/hooks/useLanguage'
import { findNextEventDate } from '../../helpers/eventDays'
import { formatTimes } from '../../helpers/eventTimes'
import { useCalendarExport } from '../../hooks/useCalendarExport'
import { useEventTranslation } from '../../hooks/useEventTranslation'
import type { EventDetails } from '../../types/event'
import { EventCalendarModal } from './EventCalendarModal'
import styles from './EventDates.module.css'
import { EventDatesModal } from './EventDatesModal'

export function EventDates({ eventDetails }: { eventDetails: EventDetails }) {
  const label = useEventTranslation('EventDetails')
  const { currentLanguageCode } = useLanguage()
  const [openWindow, setOpenWindow] = useState<'dates' | 'calendar'>()
  // Isn't cleared when a modal closes, so the calendar opens with the last choice, or with the
  // next date if that was exported.
  const [selectedDate, setSelectedDate] = useState<string>()
  const downloadEvent = useCalendarExport(eventDetails, label)

  // The second modal replaces the first. When it closes, it would return the focus to a control of the first
  // one, which is gone.
  const opener = useRef<HTMLButtonElement>(null)
  // A boolean on purpose: going from "dates" to "calendar" leaves it true, so the effect below
  // doesn't run again and the focus stays in the modals.
  const isAnyOpen = openWindow !== undefined
  // The cleanup is what returns the focus. It runs when the last modal closes, not when one opens.
  useEffect(() => {
    // Read while the button is mounted, since React may have emptied the ref by the time of the
    // cleanup.
    const button = opener.current
    return isAnyOpen ? () => button?.focus() : undefined
  }, [isAnyOpen])

  const nextDate = findNextEventDate(eventDetails.eventDates, useToday())
  // Must stay below the hooks, useToday included: React needs the same hooks on each render.
  if (!nextDate) return null
  const times = formatTimes(eventDetails)

  // Without times the row is hidden, but its label is still built, hence the optional access. The
  // start and end are isolated with bdi, so that their direction doesn't disturb the words around
  // them. Closing the first modal depends on the current state: after "calendar" is set, its late
  // call finds "calendar" and keeps it, whereas setting undefined outright would close the
  // calendar at once.
  return (
    <Card>
      <List
        items={[
          {
            id: 'eventDate',
            icons: [{ icon: CalendarIcon }],
            label: formatDate(nextDate, currentLanguageCode),
            value: (
              <TextButton ref={opener} onClick={() => setOpenWindow('dates')}>
                {label('Ref: See all dates')}
              </TextButton>
            ),
          },
          {
            id: 'eventTime',
            icons: [{ icon: ClockIcon }],
            label: (
              <span dir="auto">
                <bdi>{times?.start}</bdi>
                {times?.end && (
                  <>
                    {' '}
                    <span className={styles.text}>
                      {label('to (followed by a date, or date and time)')}
                    </span>{' '}
                    <bdi>{times.end}</bdi>
                  </>
                )}
              </span>
            ),
            hide: !times,
          },
        ]}
      />
      <EventDatesModal
        eventDetails={eventDetails}
        languageCode={currentLanguageCode}
        nextDate={nextDate}
        isSeeAllDatesModalOpen={openWindow === 'dates'}
        // The modal also calls this when the calendar has replaced it.
        closeSeeAllDatesModal={() => setOpenWindow(open => (open === 'dates' ? undefined : open))}
        allDatesOn={() => setOpenWindow('calendar')}
        setSelectedDate={setSelectedDate}
        downloadEvent={downloadEvent}
      />
      <EventCalendarModal
        eventDetails={eventDetails}
        firstDate={nextDate}
        selectedDate={selectedDate}
        isOpen={openWindow === 'calendar'}
        onDismiss={() => setOpenWindow('dates')}
        onSelect={setSelectedDate}
        downloadEvent={downloadEvent}
      />
    </Card>
  )
}
