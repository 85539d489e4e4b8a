import { useState } from 'react'
import { ManWithFoodIllustration } from '@/assets/illustrations/ManWithFoodIllustration'
import { MenuHeader } from '@/components/molecules/MenuHeader/MenuHeader'
import { Column } from '@/components/templates/Column/Column'
import { ListPage } from '@/components/templates/ListPage/ListPage'
import { BREAKPOINTS } from '@/config/constants'
import {
  UserSteps,
  useUserStepsInsightsLogging,
} from '@/helpers/hooks/useUserStepsInsightsLogging/useUserStepsInsightsLogging'
import { useWindowSize } from '@/helpers/hooks/useWindowSize'
import { usePathParams } from '@/helpers/routing/RouteSwitch'
import { FacilityDetailsButton } from '@/modules/Facilities/frontDoor'
import type { ProductListItem } from '../../helpers/menu'
import { useFacility } from '../../hooks/useFacility'
import { useMenusTranslation } from '../../hooks/useMenusTranslation'
import { getFilters } from './getFilters'
import { ProductTile } from './ProductTile'
import { useMenuChoice, type KeptChoices } from './useMenuChoice'

const toSection = (title: string) => ({
  title,
  filter: (items: ProductListItem[]) => items.filter(({ category }) => category === title),
})

/** What a facility serves on a day, one moment at a time. */
export default function ProductsList(kept: KeptChoices) {
  const label = useMenusTranslation('ProductsList')
  const { facilityId } = usePathParams<'facilityId'>()
  const facility = useFacility(facilityId)
  const { query, day, shownCategories, filtering, handleFilteringChange, ...offer } = useMenuChoice(
    facilityId,
    kept,
  )
  const [isSearching, setIsSearching] = useState(false)
  const { logUserSteps } = useUserStepsInsightsLogging()
  const isNarrow = useWindowSize().width < BREAKPOINTS.L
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
      query={query}
      items={offer.items}
      itemRenderer={({ product }) => <ProductTile product={product} facilityId={facilityId} day={day} />}
      twoTilesColumns
      sections={shownCategories.map(toSection)}
      // What a search finds must not hide in closed sections.
      config={{
        disableInfiniteScroll: true,
        collapsibleSections: !isSearching,
        singleExpandedSection: true,
      }}
      search={{
        searchableKeys: ['title'],
        placeholder: label('Ref: Search products list'),
        below: facility?.menuNote,
        handleSearchChange: text => setIsSearching(text !== ''),
      }}
      filter={{ filters: getFilters({ ...offer, label }), filtering, handleFilteringChange }}
      hideFilterTitle
      aside={
        <Column.Complementary>
          <ManWithFoodIllustration />
        </Column.Complementary>
      }
    />
  )
}
