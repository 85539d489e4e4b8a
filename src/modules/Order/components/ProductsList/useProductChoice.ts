import { useState } from 'react'
import { ALL_CATEGORIES, CATEGORY_FILTER, MOMENT_FILTER } from '@/components/templates/ListPage/filterRules'
import {
  cacheSelectedFilters,
  getDefaultFiltersFromCache,
} from '@/components/templates/ListPage/keptFiltering'
import { chooseMeals } from '@/components/templates/ListPage/meals'
import type { FilteringState } from '@/components/templates/ListPage/types'
import { useSite } from '@/modules/Core/hooks/useSite'
import { selectedProductListFiltersCacheKey } from '../../config'
import { getMoments, mapToListModel } from '../../helpers/productsList.helper'
import type { FacilityMenu } from '../../types/menuSelector.types'

export type ProductChoice = ReturnType<typeof useProductChoice>

/** Which part of a menu is shown: one moment, and all its categories or one; kept for the way back. */
export function useProductChoice(menu: FacilityMenu, date: string) {
  const siteId = useSite()?.id ?? ''
  const storageKey = [selectedProductListFiltersCacheKey, siteId, menu.name, date].join('_')
  // Menus without a name share their key.
  const [choice, setChoice] = useState(() => (menu.name ? getDefaultFiltersFromCache(storageKey) : {}))

  const moments = getMoments(menu)
  const values = moments.map(({ value }) => value)
  const meals = chooseMeals(choice, values, moment => mapToListModel(menu, moment))

  const change = (changed: FilteringState) => {
    const nextChoice = { ...meals.filtering, ...changed }
    setChoice(nextChoice)
    cacheSelectedFilters(storageKey, nextChoice)
  }
  return {
    ...meals,
    moments,
    /** Another moment starts over with all its categories. */
    chooseMoment: (value: string) =>
      change({ [MOMENT_FILTER]: { [value]: true }, [CATEGORY_FILTER]: { [ALL_CATEGORIES]: true } }),
    chooseCategory: (value: string) => change({ [CATEGORY_FILTER]: { [value]: true } }),
  }
}
