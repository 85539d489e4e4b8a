import { DAY_FILTER } from '@/components/templates/ListPage/dayFilter'
import { getSelectedValues } from '@/components/templates/ListPage/filterRules'
import {
  cacheSelectedFilters,
  getDefaultFiltersFromCache,
} from '@/components/templates/ListPage/keptFiltering'
import type { FilteringState } from '@/components/templates/ListPage/types'
import { toIsoDateString } from '@/helpers/dateTime'
import { isDay } from '@/helpers/readDateTime'
import { FacilityType, getFacilityType, type FacilityDataItem } from '@/modules/Facilities/frontDoor'
import { selectedMenuFiltersCacheKey } from '../config'
import type { FacilityMenu, MenuSelectorItem } from '../types/menuSelector.types'

const FOOD_TYPES: FacilityType[] = [
  FacilityType.FoodRetail,
  FacilityType.FoodNonRetail,
  FacilityType.ConferenceCatering,
]

/** The day's menus with the facilities that publish them, in the server's order; only places with food have one. */
export function convertToMenuItems(menus: FacilityMenu[], facilities: FacilityDataItem[]) {
  const foodFacilities = new Map(
    facilities
      .filter(facility => FOOD_TYPES.includes(getFacilityType(facility)))
      .map(facility => [facility.id, facility]),
  )
  return menus.flatMap((menu): MenuSelectorItem[] => {
    const facility = foodFacilities.get(menu.facilityId)
    if (!facility) return []
    const { id, title, imageInfo } = facility
    return [{ id: `${id}_${menu.id}`, facilityTitle: title, menu, menuImageSource: imageInfo?.src }]
  })
}

/** Whether a text from a link or from the device is today or a later day, by the calendar. */
export const isComingDay = (text: string) => isDay(text) && text >= toIsoDateString(new Date())

/** A day that has passed reads as today. */
export const getComingDay = (day: string, today: string) => (day < today ? today : day)

export const toDayFiltering = (day: string): FilteringState => ({ [DAY_FILTER]: { [day]: true } })

export const storeDay = (day: string) =>
  cacheSelectedFilters(selectedMenuFiltersCacheKey, toDayFiltering(day))

/** The day whose menus the user looked at last, here or on the home page; one that has passed reads as today. */
export function getStoredDay() {
  const [day = ''] = getSelectedValues(
    { id: DAY_FILTER },
    getDefaultFiltersFromCache(selectedMenuFiltersCacheKey),
  )
  return isComingDay(day) ? day : toIsoDateString(new Date())
}
