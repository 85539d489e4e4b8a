/*
 * Derives the menus of facilities from the first mocked menu. Its first two dayparts become lunch
 * and dinner, priced once at load, and each lookup then picks from these two by date.
 */
import { addDays, toIsoDateString } from '@/helpers/dateTime'
import type { Daypart } from '@/modules/Menus/api/api.types'
import { menus } from '@/modules/Menus/mocks/bodies'
import { findFacilities, findFacility } from './facilities.ts'

/** Between 2.40 and 10.30, the same dish always at the same price. */
const priceOf = (dish: string) => (2.4 + (dish.length % 9) * 0.9 + dish.length / 100).toFixed(2)

function serve(name: string, { sections }: Daypart): Daypart {
  return {
    name,
    sections: sections.map(section => ({
      ...section,
      items: section.items.map(item => {
        // A name of 10 characters costs 2.4 + 1 * 0.9 + 0.1, so "3.40" and "EUR3.40".
        const price = priceOf(item.name)
        return { ...item, price, priceInText: `EUR${price}` }
      }),
    })),
  }
}

const [menu] = menus.menus
/**
 * The mock must have a menu with two dayparts, or the module fails to load.
 */
const [small, large] = menu!.dayparts
const lunch = serve('LUNCH', small!)
const dinner = serve('Dinner', large!)

export const findRestaurants = (siteId: string) =>
  findFacilities(siteId).filter(({ facilityType }) => facilityType?.name === 'Food - Non-retail')

/** There is no dinner tomorrow, and facilities without opening hours have no menu at all. */
export function findFacilityMenu(facilityId: string, date: string) {
  // An unknown facility ends up here as undefined and is treated like one without opening hours.
  const isOpen = findFacility(facilityId)?.openingHours.some(({ openTime }) => openTime)
  if (!isOpen) return undefined
  const isTomorrow = date === toIsoDateString(addDays(new Date(), 1))
  return { ...menu, dayparts: isTomorrow ? [lunch] : [lunch, dinner] }
}
