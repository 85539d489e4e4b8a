import { useState } from 'react'
import { ALL_CATEGORIES, CATEGORY_FILTER, MOMENT_FILTER } from '@/components/atoms/Filters/filterRules'
import type { FilteringState } from '@/components/atoms/Filters/types'
import {
  cacheSelectedFilters,
  getDefaultFiltersFromCache,
} from '@/components/templates/ListPage/keptFiltering'
import { chooseMeals } from '@/components/templates/ListPage/meals'
import { useSite } from '@/modules/Core/hooks/useSite'
import { selectedProductListFiltersCacheKey } from '../../config'
import { getMoments, mapToListModel } from '../../helpers/productsList.helper'
import type { FacilityMenu } from '../../types/menuSelector.types'

export type ProductChoice = ReturnType<typeof useProductChoice>

/** The products of the chosen moment and category. The choice is stored for the way back from a product. */
export function useProductChoice(menu: FacilityMenu, date: string) {
  const siteId = useSite()?.id ?? ''
  const storageKey = [selectedProductListFiltersCacheKey, siteId, menu.name, date].join('_')
  // Menus without a name share their storage key, so their choice can't be restored.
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
    /** Also resets the category to "all". */
    chooseMoment: (value: string) =>
      change({ [MOMENT_FILTER]: { [value]: true }, [CATEGORY_FILTER]: { [ALL_CATEGORIES]: true } }),
    chooseCategory: (value: string) => change({ [CATEGORY_FILTER]: { [value]: true } }),
  }
}
