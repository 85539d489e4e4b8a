/*
 * Finds the menu of the day that a user has chosen at a facility, and derives its filters and
 * dishes. The choice comes from the caller's state, or else from storage; it gives the day for the
 * query, and the menu then gives the moments from which the meals are chosen. A change runs back
 * through changeChoice into both the state and the storage.
 */
import { useState } from 'react'
import { DAY_FILTER, getChosenDay } from '@/components/atoms/Filters/dayFilter'
import type { FilteringState } from '@/components/atoms/Filters/types'
import {
  cacheSelectedFilters,
  getDefaultFiltersFromCache,
} from '@/components/templates/ListPage/keptFiltering'
import { chooseMeals } from '@/components/templates/ListPage/meals'
import { useToday } from '@/helpers/hooks/useToday'
import { useSite } from '@/modules/Core/hooks/useSite'
import { menusApi, useGetMenusQuery } from '../../api'
import type { DaypartMenu } from '../../api/api.types'
import { selectedProductListFiltersCacheKey } from '../../config'
import { getMoments, mapToListModel } from '../../helpers/menu'
import { changeChoice } from './changeChoice'

export interface KeptChoices {
  /** The chosen filters by facility id, kept for the way back from a product. */
  choices: Record<string, FilteringState>
  setChoices: (choices: KeptChoices['choices']) => void
}

/**
 * Includes the current day, so a choice stored today is not found tomorrow. Without a menu its
 * name is ''.
 */
const getStorageKey = (siteId: string, menu: DaypartMenu | null | undefined, today: string) =>
  [selectedProductListFiltersCacheKey, siteId, menu?.name ?? '', today].join('_')

/** The menu of the chosen day, filtered by moment and category. */
export function useMenuChoice(facilityId: string, { choices, setChoices }: KeptChoices) {
  const siteId = useSite()?.id ?? ''
  const today = useToday()
  // Reads the cache without sending a request.
  const { currentData: menuAtHand } = menusApi.endpoints.getMenus.useQueryState({
    facilityId,
    date: today,
  })
  // Read once, on the first render, so later changes to the key have no effect here.
  const [storedChoice] = useState(() => getDefaultFiltersFromCache(getStorageKey(siteId, menuAtHand, today)))
  const choice = choices[facilityId] ?? storedChoice

  const day = getChosenDay(choice, today)
  const query = useGetMenusQuery({ facilityId, date: day })
  // While the next day's menu loads, the filters of the last one stay on screen.
  const menu = query.isFetching ? query.data : query.currentData

  const moments = getMoments(menu)
  const meals = chooseMeals(choice, moments, moment => mapToListModel(menu, moment))
  const filtering: FilteringState = { [DAY_FILTER]: { [day]: true }, ...meals.filtering }
  return {
    ...meals,
    query,
    today,
    day,
    moments,
    filtering,
    handleFilteringChange: (selection: FilteringState) => {
      // Compared with the filters on screen, so that untouched defaults don't become choices.
      const nextChoice = changeChoice(choice, filtering, selection)
      // The choices for other facilities are carried over.
      setChoices({ ...choices, [facilityId]: nextChoice })
      cacheSelectedFilters(getStorageKey(siteId, query.currentData, today), nextChoice)
    },
  }
}
