/*
 * Lists the menus of one day as tiles, with a search by facility title and a filter that changes
 * the day. The day starts from the stored choice, is corrected if it is past, and then decides
 * which menus are queried and listed. A new choice goes to the state, which renders the list
 * again, and to the storage, from which the next mount starts.
 */
import { useEffect, useState } from 'react'
import { ManWithFoodIllustration } from '@/assets/illustrations/ManWithFoodIllustration'
import { getDateFilter, DAY_FILTER } from '@/components/atoms/Filters/dayFilter'
import { getSelectedValues } from '@/components/atoms/Filters/filterRules'
import type { FilteringState } from '@/components/atoms/Filters/types'
import { TilePlaceholders } from '@/components/molecules/Tile/TilePlaceholders'
import { ListPage } from '@/components/templates/ListPage/ListPage'
import { useToday } from '@/helpers/hooks/useToday'
import {
  UserSteps,
  useUserStepsInsightsLogging,
} from '@/helpers/hooks/useUserStepsInsightsLogging/useUserStepsInsightsLogging'
import { getComingDay, getStoredDay, storeDay, toDayFiltering } from '../../helpers/menuSelector.helper'
import { useFacilityMenuList } from '../../hooks/useFacilityMenuList'
import { useOrderTranslation } from '../../hooks/useOrderTranslation'
import { MenuTile } from '../MenuTile/MenuTile'

export default function MenuSelector() {
  const label = useOrderTranslation('MenuSelector')
  const today = useToday()
  const [chosenDay, setChosenDay] = useState(getStoredDay)
  // A past day is replaced on each render while the state keeps it: "2026-10-24" becomes
  // "2026-10-25" if that is today. Days are compared as ISO text, whose order is that of the
  // calendar.
  const menuDate = getComingDay(chosenDay, today)
  const query = useFacilityMenuList(menuDate)

  const { logUserSteps } = useUserStepsInsightsLogging()
  useEffect(() => logUserSteps({ event: UserSteps.MenuList }), [logUserSteps])

  const chooseDay = (filtering: FilteringState) => {
    // If the change leaves no day selected, the shown day stays.
    const [day = menuDate] = getSelectedValues({ id: DAY_FILTER }, filtering)
    setChosenDay(day)
    storeDay(day)
  }

  // A menu is listed only if its own date equals the shown day, whatever else the query returns.
  return (
    <ListPage
      title={label('Ref: Menu Page title')}
      hasBackLink={false}
      query={query}
      placeholders={<TilePlaceholders count={5} withoutActions />}
      items={(query.currentData ?? []).filter(({ menu }) => menu.date === menuDate)}
      itemRenderer={item => <MenuTile item={item} selectedDate={menuDate} />}
      search={{ searchableKeys: ['facilityTitle'], placeholder: label('Ref: Search products list') }}
      filter={{
        filters: [getDateFilter(today, label)],
        filtering: toDayFiltering(menuDate),
        handleFilteringChange: chooseDay,
      }}
      hideFilterTitle
      illustration={<ManWithFoodIllustration />}
      data-testid="menu-selector-list"
    />
  )
}
