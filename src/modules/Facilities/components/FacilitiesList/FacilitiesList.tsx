/*
 * Shows the facilities of the active site as a searchable page of tiles.
 */
import { ReceptionIllustration } from '@/assets/illustrations/ReceptionIllustration'
import { ListPage } from '@/components/templates/ListPage/ListPage'
import { useSite } from '@/modules/Core/hooks/useSite'
import { useGetFacilitiesListQuery } from '../../api'
import type { FacilityDataItem } from '../../api/api.types'
import { useFacilitiesTranslation } from '../../hooks/useFacilitiesTranslation'
import { FacilityTile } from '../FacilityTile/FacilityTile'

/**
 * Kept outside the component, so that the list has the same identity in every render without data.
 */
const noFacilities: FacilityDataItem[] = []
const search = { searchableKeys: ['title'] }

export default function FacilitiesList() {
  const label = useFacilitiesTranslation('FacilitiesList')
  const siteId = useSite({ throwWhenNoActiveSite: true })?.id ?? ''
  // After a change of site `currentData` is undefined until the new list arrives, so the tiles of
  // the former site don't linger.
  const query = useGetFacilitiesListQuery({ siteId })
  return (
    <ListPage
      title={label('Ref: Page title')}
      hasBackLink={false}
      query={query}
      items={query.currentData?.facilities ?? noFacilities}
      itemRenderer={facility => <FacilityTile facility={facility} label={label} />}
      search={search}
      illustration={<ReceptionIllustration />}
    />
  )
}
