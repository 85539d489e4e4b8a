import { useState } from 'react'
import { ALL_CATEGORIES, CATEGORY_FILTER, MOMENT_FILTER } from '@/components/templates/ListPage/filterRules'
import { keepFiltering, readFiltering } from '@/components/templates/ListPage/keptFiltering'
import { getOffered, isInCategory } from '@/components/templates/ListPage/mealFilters'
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
  const [choice, setChoice] = useState(() => (menu.name ? readFiltering(storageKey) : {}))

  const moments = getMoments(menu)
  const moment = getOffered(
    choice,
    MOMENT_FILTER,
    moments.map(({ value }) => value),
  )
  const served = mapToListModel(menu, moment)
  const categories = [...new Set(served.map(({ product }) => product.category))]
  const category = getOffered(choice, CATEGORY_FILTER, [ALL_CATEGORIES, ...categories])

  const filtering: FilteringState = {
    [MOMENT_FILTER]: moment ? { [moment]: true } : {},
    [CATEGORY_FILTER]: { [category]: true },
  }
  const change = (changed: FilteringState) => {
    setChoice({ ...filtering, ...changed })
    keepFiltering(storageKey, { ...filtering, ...changed })
  }
  return {
    moments,
    categories,
    items: served.filter(({ product }) => isInCategory(product.category, category)),
    filtering,
    /** Another moment starts over with all its categories. */
    chooseMoment: (value: string) =>
      change({ [MOMENT_FILTER]: { [value]: true }, [CATEGORY_FILTER]: { [ALL_CATEGORIES]: true } }),
    chooseCategory: (value: string) => change({ [CATEGORY_FILTER]: { [value]: true } }),
  }
}
