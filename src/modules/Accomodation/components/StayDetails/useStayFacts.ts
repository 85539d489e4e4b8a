/*
 * Builds the list items of a stay from its fixed fields, followed by its custom properties. A stay
 * without details gets a text in place of the room number and no custom rows.
 */
import { useLanguage } from '@/modules/Core/hooks/useLanguage'
import { formatStayDay } from '../../helpers/formatStayDay'
import { useAccomodationTranslation } from '../../hooks/useAccomodationTranslation'
import type { Stay } from '../../types/stay'
import { isDetailedStay } from '../../utils/isDetailedStay'

/** The rows of a stay's details. They include custom properties that the client has no text for. */
export function useStayFacts(stay: Stay) {
  const label = useAccomodationTranslation('StayDetails')
  const { currentLanguageCode } = useLanguage()
  // Each entry becomes a row whose name is lower-cased for both the id and the text key: { shift:
  // 'Night' } gives the id "stay-item-shift", the label for "shift" and the value "Night".
  const properties = isDetailedStay(stay) ? Object.entries(stay.customProperties) : []
  return [
    { id: 'reservation-number-item', label: label('Reservation number'), value: stay.reservationNumber },
    {
      id: 'arrival-date-item',
      label: label('Arrival date'),
      value: formatStayDay(stay.arrivalDateLocal, currentLanguageCode),
    },
    {
      id: 'departure-date-item',
      label: label('Departure date'),
      value: formatStayDay(stay.departureDateLocal, currentLanguageCode),
    },
    {
      id: 'room-item',
      label: label('Room number'),
      value: isDetailedStay(stay) ? stay.room : label('to be confirmed'),
    },
    ...properties.map(([name, value]) => ({
      id: `stay-item-${name.toLowerCase()}`,
      label: label(name.toLowerCase()),
      value,
    })),
  ]
}
