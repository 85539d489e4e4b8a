/*
 * Shows the days of one event in a calendar and exports the chosen one. It keeps no state: a pick
 * goes up through onSelect, comes back as selectedDate, and enables the button that passes it to
 * downloadEvent. Days travel as ISO strings and become local dates only for the calendar.
 */
import { SubmitButton } from '@/components/atoms/Form/SubmitButton'
import { useGroupName } from '@/components/atoms/Form/useGroupName'
import { Calendar } from '@/components/molecules/Calendar/Calendar'
import { Modal } from '@/components/molecules/Modal/Modal'
import { toIsoDateString, toLocalDate } from '@/helpers/dateTime'
import { useLanguage } from '@/modules/Core/hooks/useLanguage'
import { hasEventForDate, hasEventForMonth } from '../../helpers/eventDays'
import { useEventTranslation } from '../../hooks/useEventTranslation'
import type { EventDetails } from '../../types/event'

interface EventCalendarModalProps {
  eventDetails: EventDetails
  /** Earlier days can't be picked. */
  firstDate: string
  /**
   * Owned by EventDates, so a choice survives closing and reopening. Undefined until a day is
   * picked or the next date is exported.
   */
  selectedDate: string | undefined
  isOpen: boolean
  /**
   * Leads back to the modal with the dates, not to the page.
   */
  onDismiss: () => void
  onSelect: (day: string) => void
  downloadEvent: (day: string) => unknown
}

/** A calendar of the event's days. The user picks one to add it to their own calendar. */
export function EventCalendarModal(props: EventCalendarModalProps) {
  const { eventDetails, firstDate, selectedDate, isOpen, onDismiss, onSelect, downloadEvent } = props
  const label = useEventTranslation('EventDetails')
  const { currentLanguageCode } = useLanguage()
  const { eventDates, isUserInterested } = eventDetails
  const groupName = useGroupName(label('Ref: filter label: date'), !selectedDate)

  // The last day is found by sorting, as the list may come unordered: ISO strings sort by date, so
  // "2024-03-06" comes before "2024-04-01". toSorted copies, which leaves the event's own array
  // untouched. A tile stands for a day in the month view and for a month in the year view, hence
  // the two checks; testing months by their date alone would disable those whose events fall on
  // other days. The check in onClick also narrows the type to a string.
  return (
    <Modal
      id="calendar_modal"
      title={label('Ref: See all dates', { textTransform: 'capitalize' })}
      isOpen={isOpen}
      onDismiss={onDismiss}
      leftButtonGoBack
      crossButtonDismiss={false}
      footer={
        <SubmitButton
          fullWidth
          contentCenterAlign
          disabled={!selectedDate}
          onClick={() => selectedDate && downloadEvent(selectedDate)}
          data-testid="event-detail-download"
        >
          {label('Ref: Add to calendar')}
        </SubmitButton>
      }
    >
      <fieldset {...groupName}>
        <Calendar
          value={selectedDate ? toLocalDate(selectedDate) : null}
          locale={currentLanguageCode}
          minDetail="year"
          minDate={toLocalDate(firstDate)}
          maxDate={toLocalDate(eventDates.toSorted().at(-1) ?? firstDate)}
          tileDisabled={({ date, view }) =>
            !(view === 'month' ? hasEventForDate : hasEventForMonth)(date, eventDates)
          }
          tileClassName={({ date }) =>
            isUserInterested && hasEventForDate(date, eventDates) ? 'highlighted' : null
          }
          onChange={day => onSelect(toIsoDateString(day))}
        />
      </fieldset>
    </Modal>
  )
}
