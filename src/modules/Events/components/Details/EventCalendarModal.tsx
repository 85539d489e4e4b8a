import { Button } from '@/components/atoms/Button/Button'
import { Calendar } from '@/components/molecules/Calendar/Calendar'
import { Modal } from '@/components/molecules/Modal/Modal'
import { toIsoDateString, toLocalDate } from '@/helpers/dateTime'
import { useLanguage } from '@/modules/Core/hooks/useLanguage'
import { hasEventForDate, hasEventForMonth } from '../../helpers/eventDays'
import { useEventTranslation } from '../../hooks/useEventTranslation'
import type { EventDetails } from '../../types/event'

interface EventCalendarModalProps {
  eventDetails: EventDetails
  /** Earlier ones can't be picked. */
  firstDay: string
  chosenDay: string | undefined
  isOpen: boolean
  onDismiss: () => void
  onChoose: (day: string) => void
  onExport: (day: string) => unknown
}

/** All days of the event, each of which can go into the user's calendar. */
export function EventCalendarModal(props: EventCalendarModalProps) {
  const { eventDetails, firstDay, chosenDay, isOpen, onDismiss, onChoose, onExport } = props
  const label = useEventTranslation('EventDetails')
  const { currentLanguageCode } = useLanguage()
  const { eventDates, isUserInterested } = eventDetails

  return (
    <Modal
      id="calendar_modal"
      title={label('Ref: See all dates', { textTransform: 'capitalize' })}
      isOpen={isOpen}
      onDismiss={onDismiss}
      leftButtonGoBack
      crossButtonDismiss={false}
      footer={
        <Button
          fullWidth
          contentCenterAlign
          disabled={!chosenDay}
          onClick={() => chosenDay && onExport(chosenDay)}
          data-testid="event-detail-download"
        >
          {label('Ref: Add to calendar')}
        </Button>
      }
    >
      <Calendar
        value={chosenDay ? toLocalDate(chosenDay) : null}
        locale={currentLanguageCode}
        minDetail="year"
        minDate={toLocalDate(firstDay)}
        maxDate={toLocalDate(eventDates.toSorted().at(-1) ?? firstDay)}
        tileDisabled={({ date, view }) =>
          !(view === 'month' ? hasEventForDate : hasEventForMonth)(date, eventDates)
        }
        tileClassName={({ date }) =>
          isUserInterested && hasEventForDate(date, eventDates) ? 'highlighted' : null
        }
        onChange={day => onChoose(toIsoDateString(day))}
      />
    </Modal>
  )
}
