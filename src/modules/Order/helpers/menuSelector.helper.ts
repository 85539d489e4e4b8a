import { DAY_FILTER } from '@/components/atoms/Filters/dayFilter'
import { getSelectedValues } from '@/components/atoms/Filters/filterRules'
import type { FilteringState } from '@/components/atoms/Filters/types'
import {
  cacheSelectedFilters,
  getDefaultFiltersFromCache,
} from '@/components/templates/ListPage/keptFiltering'
import { toIsoDateString } from '@/helpers/dateTime'
import { isDay } from '@/helpers/readDateTime'
import {
  FacilityType,
  getFacilityType,
  getPhoto,
  type FacilityDataItem,
} from '@/modules/Facilities/frontDoor'
import { selectedMenuFiltersCacheKey } from '../config'
import type { FacilityMenu, MenuSelectorItem } from '../types/menuSelector.types'

const FOOD_TYPES: FacilityType[] = [
  FacilityType.FoodRetail,
  FacilityType.FoodNonRetail,
  FacilityType.ConferenceCatering,
]

/** The day's menus together with their facilities, in the server's order. Only food facilities have menus. */
export function convertToMenuItems(menus: FacilityMenu[], facilities: FacilityDataItem[]) {
  const foodFacilities = new Map(
    facilities
      .filter(facility => FOOD_TYPES.includes(getFacilityType(facility)))
      .map(facility => [facility.id, facility]),
  )
  return menus.flatMap((menu): MenuSelectorItem[] => {
    const facility = foodFacilities.get(menu.facilityId)
    if (!facility) return []
    const { id, title } = facility
    return [{ id: `${id}_${menu.id}`, facilityTitle: title, menu, menuImageSource: getPhoto(facility) }]
  })
}

/** Whether the text, which comes from a link or the storage, is a valid day and not in the past. */
export const isComingDay = (text: string) => isDay(text) && text >= toIsoDateString(new Date())

/** Replaces a past day with today. */
export const getComingDay = (day: string, today: string) => (day < today ? today : day)

export const toDayFiltering = (day: string): FilteringState => ({ [DAY_FILTER]: { [day]: true } })

export const storeDay = (day: string) =>
  cacheSelectedFilters(selectedMenuFiltersCacheKey, toDayFiltering(day))

/** The day that the user chose last, here or in the home page's widget; today if it is past. */
export function getStoredDay() {
  const [day = ''] = getSelectedValues(
    { id: DAY_FILTER },
    getDefaultFiltersFromCache(selectedMenuFiltersCacheKey),
  )
  return isComingDay(day) ? day : toIsoDateString(new Date())
}
