/*
 * Shows the page of one facility, chosen by the id in the path. `FacilityDetails` runs the query
 * and leaves its states to `QueryPage`; once there is data, `FacilityPage` lays out the photo, the
 * note and the cards. The cards leave themselves out when they have nothing to show, so the page
 * doesn't check for them. Without an external link, a facility that has no `facilityType` at all
 * gets no button for the offering.
 */
import type { ApiError } from '@/api/types'
import { DefaultNonFoodImage } from '@/assets/pictures/DefaultNonFoodImage'
import { Button } from '@/components/atoms/Button/Button'
import { Card } from '@/components/molecules/Card/Card'
import { ContentTitle } from '@/components/molecules/ContentTitle/ContentTitle'
import { ContentDetailsPage } from '@/components/templates/ContentDetailsPage/ContentDetailsPage'
import { QueryPage } from '@/components/templates/QueryPage/QueryPage'
import { ERROR_CODES } from '@/config/constants'
import { useTrackPageView } from '@/helpers/hooks/Analytics/useTrackPageView'
import { usePathParams } from '@/helpers/routing/RouteSwitch'
import GenericErrorPage from '@/modules/Core/components/GenericErrorPage/GenericErrorPage'
import { useGetFacilityDetailsQuery } from '../../api'
import type { FacilityDataItem } from '../../api/api.types'
import { getFacilityType } from '../../helpers/getFacilityType'
import { getPhoto } from '../../helpers/getPhoto'
import { useFacilitiesTranslation } from '../../hooks/useFacilitiesTranslation'
import { useOffering } from '../../hooks/useOffering'
import { FacilityType } from '../../types/types'
import { FacilityContact } from '../FacilityCards/FacilityContact'
import { FacilityDescription } from '../FacilityCards/FacilityDescription'
import { FacilityOpeningHours } from '../FacilityCards/FacilityOpeningHours'
import styles from './FacilityDetails.module.css'

/** Unlike in the list, facilities of an unknown type may have an offering here. */
const hasOffering = (facility: FacilityDataItem) =>
  Boolean(facility.externalUrl) ||
  (facility.facilityType !== undefined && getFacilityType(facility) !== FacilityType.NonFoodNonRetail)

/**
 * A component of its own, so that `useOffering` gets a loaded facility; hooks can't be called
 * behind a condition in `FacilityDetails`.
 */
function FacilityPage({ facility }: { facility: FacilityDataItem }) {
  const label = useFacilitiesTranslation('FacilityDetails')
  // This merely prepares the jump; nothing opens until the button is pressed.
  const openOffering = useOffering(facility)
  const { title, menuNote } = facility
  return (
    <ContentDetailsPage
      title={title}
      // Null reserves the image's space.
      header={{ imageSrc: getPhoto(facility), imageAlt: title, StandIn: DefaultNonFoodImage }}
      heading={<ContentTitle title={title} />}
      actions={hasOffering(facility) && <Button onClick={openOffering}>{label('See the offering')}</Button>}
    >
      {menuNote && (
        <Card>
          <p className={styles.menuNote}>{menuNote}</p>
        </Card>
      )}
      <FacilityContact facility={facility} label={label} />
      <FacilityOpeningHours facility={facility} label={label} />
      <FacilityDescription facility={facility} label={label} />
    </ContentDetailsPage>
  )
}

export default function FacilityDetails() {
  const { id } = usePathParams<'id'>()
  // Called before the facility is known, so the id from the path is all it can pass on.
  useTrackPageView({ isGlobal: false, facilityId: id })
  // The argument is part of the cache key, so another id in the path leads to another cache entry.
  const query = useGetFacilityDetailsQuery({ facilityId: id })
  // Just a 404 means that the facility doesn't exist. With a status of 500, or without an error,
  // `notFound` is false and `QueryPage` decides what to show.
  const isGone = (query.error as ApiError | undefined)?.status === 404
  return (
    <QueryPage query={query} notFound={isGone && <GenericErrorPage errors={[ERROR_CODES.NOT_FOUND]} />}>
      {facility => <FacilityPage facility={facility} />}
    </QueryPage>
  )
}
