import { useState } from 'react'
import { DAY_FILTER, getChosenDay } from '@/components/templates/ListPage/dayFilter'
import {
  cacheSelectedFilters,
  getDefaultFiltersFromCache,
} from '@/components/templates/ListPage/keptFiltering'
import { chooseMeals } from '@/components/templates/ListPage/meals'
import type { FilteringState } from '@/components/templates/ListPage/types'
import { toIsoDateString } from '@/helpers/dateTime'
import { useSite } from '@/modules/Core/hooks/useSite'
import { menusApi, useGetMenusQuery } from '../../api'
import type { DaypartMenu } from '../../api/api.types'
import { selectedProductListFiltersCacheKey } from '../../config'
import { getMoments, mapToListModel } from '../../helpers/menu'

export interface KeptChoices {
  /** What the user has chosen of each facility's menus, for the way back from a product. */
  choices: Record<string, FilteringState>
  setChoices: (choices: KeptChoices['choices']) => void
}

const getStorageKey = (siteId: string, menu: DaypartMenu | null | undefined) =>
  [selectedProductListFiltersCacheKey, siteId, menu?.name ?? '', toIsoDateString(new Date())].join('_')

/** The menu of the chosen day, and which part of it is shown. */
export function useMenuChoice(facilityId: string, { choices, setChoices }: KeptChoices) {
  const siteId = useSite()?.id ?? ''
  const { currentData: menuAtHand } = menusApi.endpoints.getMenus.useQueryState({
    facilityId,
    date: getChosenDay({}),
  })
  const [storedChoice] = useState(() => getDefaultFiltersFromCache(getStorageKey(siteId, menuAtHand)))
  const choice = choices[facilityId] ?? storedChoice

  const day = getChosenDay(choice)
  const query = useGetMenusQuery({ facilityId, date: day })
  // The last day's filters keep their place until the next day's are there.
  const menu = query.isFetching ? query.data : query.currentData

  const moments = getMoments(menu)
  const { items, categories, filtering } = chooseMeals(choice, moments, moment =>
    mapToListModel(menu, moment),
  )
  return {
    query,
    day,
    moments,
    categories,
    items,
    filtering: { [DAY_FILTER]: { [day]: true }, ...filtering },
    /** A reset names only some of the filters; the others stay. */
    handleFilteringChange: (changed: FilteringState) => {
      const nextChoice = { ...choice, ...changed }
      setChoices({ ...choices, [facilityId]: nextChoice })
      cacheSelectedFilters(getStorageKey(siteId, query.currentData), nextChoice)
    },
  }
}
