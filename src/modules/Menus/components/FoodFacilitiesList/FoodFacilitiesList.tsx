/*
 * Shows the food facilities of the current site as a searchable list of tiles, with a modal for
 * the details of one of them. The facility kept in state decides both whether the modal is open
 * and what it shows: a tile sets it, and dismissing the modal sets it back to undefined.
 */
import { useState } from 'react'
import { ManWithFoodIllustration } from '@/assets/illustrations/ManWithFoodIllustration'
import { TilePlaceholders } from '@/components/molecules/Tile/TilePlaceholders'
import { ListPage } from '@/components/templates/ListPage/ListPage'
import { useSite } from '@/modules/Core/hooks/useSite'
import { FacilityModal, type FacilityDataItem } from '@/modules/Facilities/frontDoor'
import { useGetFoodFacilitiesQuery } from '../../api'
import { useMenusTranslation } from '../../hooks/useMenusTranslation'
import { FoodFacilityTile } from './FoodFacilityTile'

/**
 * Kept outside the component, like `search`, so that each render passes the same object. A new one
 * each time would look like a change to code that compares by identity.
 */
const noFacilities: FacilityDataItem[] = []
const search = { searchableKeys: ['title'] }

export default function FoodFacilitiesList() {
  const label = useMenusTranslation('FoodFacilitiesList')
  const query = useGetFoodFacilitiesQuery({ siteId: useSite()?.id ?? '' })
  const [shownFacility, showFacility] = useState<FacilityDataItem>()
  return (
    <ListPage
      title={label('Ref: Menu Page title')}
      hasBackLink={false}
      query={query}
      placeholders={<TilePlaceholders count={5} withoutActions />}
      items={query.currentData ?? noFacilities}
      itemRenderer={facility => (
        <FoodFacilityTile facility={facility} label={label} onDetails={() => showFacility(facility)} />
      )}
      search={search}
      illustration={<ManWithFoodIllustration />}
    >
      {shownFacility && (
        <FacilityModal facility={shownFacility} label={label} onDismiss={() => showFacility(undefined)} />
      )}
    </ListPage>
  )
}
