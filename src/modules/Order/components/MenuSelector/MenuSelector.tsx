import { useEffect, useState } from 'react'
import { ManWithFoodIllustration } from '@/assets/illustrations/ManWithFoodIllustration'
import { TilePlaceholders } from '@/components/molecules/Tile/TilePlaceholders'
import { Column } from '@/components/templates/Column/Column'
import { createDayFilter, DAY_FILTER } from '@/components/templates/ListPage/dayFilter'
import { getSelectedValues } from '@/components/templates/ListPage/filterRules'
import { ListPage } from '@/components/templates/ListPage/ListPage'
import type { FilteringState } from '@/components/templates/ListPage/types'
import {
  UserSteps,
  useUserStepsInsightsLogging,
} from '@/helpers/hooks/useUserStepsInsightsLogging/useUserStepsInsightsLogging'
import { cacheSelectedFilters, getStoredDay, toDayFiltering } from '../../helpers/menuSelector.helper'
import { useFacilityMenuList } from '../../hooks/useFacilityMenuList'
import { useOrderTranslation } from '../../hooks/useOrderTranslation'
import type { MenuSelectorItem } from '../../types/menuSelector.types'
import { MenuTile } from '../MenuTile/MenuTile'

const noMenus: MenuSelectorItem[] = []

/** What there is to eat on the site, by day. */
export default function MenuSelector() {
  const label = useOrderTranslation('MenuSelector')
  const [menuDate, setMenuDate] = useState(getStoredDay)
  const query = useFacilityMenuList(menuDate)
  const items = query.currentData ?? noMenus

  const { logUserSteps } = useUserStepsInsightsLogging()
  useEffect(() => logUserSteps({ event: UserSteps.MenuList }), [logUserSteps])

  const chooseDay = (filtering: FilteringState) => {
    const [day = menuDate] = getSelectedValues({ id: DAY_FILTER }, filtering)
    setMenuDate(day)
    cacheSelectedFilters(filtering)
  }
  const getDaysMenus = () => items.filter(({ menu }) => menu.date === menuDate).map(({ id }) => id)

  return (
    <ListPage
      title={label('Ref: Menu Page title')}
      hasBackLink={false}
      query={query}
      placeholders={<TilePlaceholders count={5} withoutActions />}
      items={items}
      itemRenderer={item => <MenuTile item={item} selectedDate={menuDate} />}
      search={{ searchableKeys: ['facilityTitle'], placeholder: label('Ref: Search products list') }}
      filter={{
        filters: [createDayFilter(label, getDaysMenus)],
        filtering: toDayFiltering(menuDate),
        handleFilteringChange: chooseDay,
      }}
      hideFilterTitle
      aside={
        <Column.Complementary>
          <ManWithFoodIllustration />
        </Column.Complementary>
      }
      data-testid="menu-selector-list"
    />
  )
}
