/*
 * Shows the dishes of one facility for one day, with search, filters and sections. `useMenuChoice`
 * is at the centre: it supplies the query, the items to show, the day and the filter values, and
 * filter changes go back to it. The facility is loaded by a second query that serves only the
 * header and the note below the search, so the list itself does not wait for it.
 */
import { useState } from 'react'
import { ManWithFoodIllustration } from '@/assets/illustrations/ManWithFoodIllustration'
import { MenuHeader } from '@/components/molecules/MenuHeader/MenuHeader'
import { ListPage } from '@/components/templates/ListPage/ListPage'
import { buildSections } from '@/components/templates/ListPage/meals'
import { BREAKPOINTS } from '@/config/constants'
import {
  UserSteps,
  useUserStepsInsightsLogging,
} from '@/helpers/hooks/useUserStepsInsightsLogging/useUserStepsInsightsLogging'
import { useWindowSize } from '@/helpers/hooks/useWindowSize'
import { usePathParams } from '@/helpers/routing/RouteSwitch'
import { useSite } from '@/modules/Core/hooks/useSite'
import { FacilityDetailsButton } from '@/modules/Facilities/frontDoor'
import { useGetFoodFacilitiesQuery } from '../../api'
import { useMenusTranslation } from '../../hooks/useMenusTranslation'
import { getFilters } from './getFilters'
import { ProductTile } from './ProductTile'
import { useMenuChoice, type KeptChoices } from './useMenuChoice'

/**
 * The component's props are the kept choices, handed on whole to `useMenuChoice`.
 */
export default function ProductsList(kept: KeptChoices) {
  const label = useMenusTranslation('ProductsList')
  const { facilityId } = usePathParams<'facilityId'>()
  const choice = useMenuChoice(facilityId, kept)
  // `day` goes to the header and to each tile, so a tile's link leads to the dish on the day being
  // shown.
  const { day, items, filtering, handleFilteringChange } = choice
  // The products are shown even if their facility fails to load.
  const siteId = useSite()?.id ?? ''
  const { currentData: facilities } = useGetFoodFacilitiesQuery({ siteId, useErrorBoundary: 'reportOnly' })
  // Undefined while the facilities load, after they failed, or when none has the id from the path.
  // The header then has neither title nor details button, and the search has no note.
  const facility = facilities?.find(({ id }) => id === facilityId)

  // Records only whether there is a search text, not the text itself, because that is all the
  // sections need to know.
  const [isSearching, setIsSearching] = useState(false)
  const { logUserSteps } = useUserStepsInsightsLogging()
  const isNarrow = useWindowSize().width < BREAKPOINTS.L
  // The sections are built from the same `items` as the list, so a filter affects both alike.
  return (
    <ListPage
      title={label('Ref: Page title')}
      listTopContent={
        <MenuHeader facilityTitle={facility?.title} day={day} label={label}>
          {facility && (
            <FacilityDetailsButton
              facility={facility}
              label={label}
              isIconOnly={isNarrow}
              onOpen={() => logUserSteps({ event: UserSteps.OpenedFacilityModal })}
            />
          )}
        </MenuHeader>
      }
      query={choice.query}
      items={items}
      itemRenderer={product => <ProductTile product={product} facilityId={facilityId} day={day} />}
      twoTilesColumns
      sections={buildSections(items)}
      // Search results must not be hidden in collapsed sections.
      config={{
        disableInfiniteScroll: true,
        collapsibleSections: !isSearching,
        singleExpandedSection: true,
      }}
      search={{
        searchableKeys: ['name'],
        placeholder: label('Ref: Search products list'),
        below: facility?.menuNote,
        // Typing a first letter makes the sections uncollapsible, and clearing the field makes
        // them collapsible again. The text is compared untrimmed, so a single space counts as a
        // search.
        handleSearchChange: text => setIsSearching(text !== ''),
      }}
      filter={{
        filters: getFilters(choice.today, label, choice.moments, choice.categories),
        filtering,
        handleFilteringChange,
      }}
      hideFilterTitle
      illustration={<ManWithFoodIllustration />}
    />
  )
}
