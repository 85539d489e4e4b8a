/*
 * Joins two queries, the site's menus for a day and its facilities, into one list of menu items
 * with one shared query state. The list exists only once both answers are there.
 */
import { useMemo } from 'react'
import type { ErrorPageOption } from '@/api/errorPageOption'
import { joinQueries, type ScreenQuery } from '@/helpers/screenQuery'
import { useSite } from '@/modules/Core/hooks/useSite'
import { useGetFacilitiesListQuery } from '@/modules/Facilities/frontDoor'
import { useGetMenusQuery } from '../api/menuApi'
import { convertToMenuItems } from '../helpers/menuSelector.helper'
import type { MenuSelectorItem } from '../types/menuSelector.types'

export function useFacilityMenuList(day: string, option?: ErrorPageOption): ScreenQuery<MenuSelectorItem[]> {
  const siteId = useSite({ throwWhenNoActiveSite: true })?.id ?? ''
  const menusQuery = useGetMenusQuery({ siteId, menuDate: day, ...option })
  const facilitiesQuery = useGetFacilitiesListQuery({ siteId, ...option })
  // Unlike data, currentData is undefined while a new day loads, so the menus of the former day
  // are not shown under the new one.
  const { currentData: menus } = menusQuery
  const { currentData: answer } = facilitiesQuery
  const currentData = useMemo(
    () => menus && answer && convertToMenuItems(menus, answer.facilities),
    [menus, answer],
  )
  return { ...joinQueries(menusQuery, facilitiesQuery), currentData }
}
