/*
 * Turns the form's values into labelled rows for the summary. Most values are shown as they were
 * entered, but the site is stored as an id and has to be looked up in two lists, and the dates are
 * formatted for the current language. Each row links back to the form.
 */
import { formatMoment } from '@/helpers/formatMoment'
import { useLanguage } from '@/modules/Core/hooks/useLanguage'
import { useGetSitesQuery } from '@/modules/Sites/frontDoor'
import { useGetAccommodationSitesListQuery } from '../../api/accommodationRequestApi'
import { pagePaths } from '../../config'
import { getGuestName } from '../../helpers/toCreatePayload'
import { useAccommodationRequestTranslation } from '../../hooks/useAccommodationRequestTranslation'
import { useGuestRequestMode } from '../../hooks/useGuestRequestMode'
import type { AccommodationRequestFormValues } from '../../types/requestForm'
import styles from '../request.module.css'

export function useSummary(values: AccommodationRequestFormValues) {
  const label = useAccommodationRequestTranslation('CreateSummary')
  const { currentLanguageCode } = useLanguage()
  const isGuestMode = useGuestRequestMode()
  // Both site queries default to an empty list, so the summary can be shown before they have
  // loaded or if they fail.
  const { currentData: ownSites = [] } = useGetSitesQuery({ useErrorBoundary: 'reportOnly' })
  // The form offers all sites with rooms, also those that are not among the user's own.
  const { currentData: sitesWithRooms = [] } = useGetAccommodationSitesListQuery()
  const { arrivalDate, departureDate } = values.dateFields

  // The site's name is taken from the user's own sites first, then from those with rooms, and
  // stays empty until one of them has the id. Guest mode shows the e-mail address in place of the
  // phone number, as the form asks for only one of them. An empty guest name means that the
  // request is for the user, so the row then reads "Me" in the current language.
  const rows = [
    {
      id: 'site',
      label: label('Ref: site'),
      value: [...ownSites, ...sitesWithRooms].find(({ id }) => id === values.site)?.name ?? '',
    },
    isGuestMode
      ? { id: 'email', label: label('Ref: email of guest'), value: values.email }
      : { id: 'phoneNumber', label: label('Ref: phoneNumber'), value: values.phoneNumber },
    {
      id: 'raisedFor',
      label: label('Ref: request raised for'),
      value: getGuestName(values) || label('Ref: Me'),
    },
    {
      id: 'arrival',
      label: label('Ref: arrivalDate'),
      value: formatMoment(arrivalDate, currentLanguageCode),
    },
    {
      id: 'departure',
      label: label('Ref: departureDate'),
      value: formatMoment(departureDate, currentLanguageCode),
    },
    {
      id: 'comment',
      label: label('Ref: description'),
      value: values.comment,
      valueClassName: styles.comment,
      wrapLine: true,
    },
  ]
  // The form is a single page, so all rows share the same path for changing their value.
  return rows.map(row => ({ ...row, path: pagePaths.CreateForm }))
}
