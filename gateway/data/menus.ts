import { addDays, toIsoDateString } from '@/helpers/dateTime'
import { menus } from '@/modules/Order/mocks/bodies'
import { findFacilities } from './facilities.ts'

const [restaurantMenu, counterMenu] = menus
const FOR_TYPE = {
  'Food - Non-retail': [restaurantMenu!],
  'Food - Retail': [counterMenu!],
  'Conference Catering': [{ ...counterMenu!, name: 'For your meeting, to be ordered two days before' }],
}

/** Menus are published for this many days ahead. */
const PUBLISHED_DAYS = 7

function isPublished(day: string) {
  const today = new Date()
  return day >= toIsoDateString(today) && day <= toIsoDateString(addDays(today, PUBLISHED_DAYS))
}

/** The menus of a site's facilities on a day. Each has the same id every day. */
export function findMenus(siteId: string, day: string) {
  if (!isPublished(day)) return []
  return findFacilities(siteId)
    .flatMap(({ id, facilityType }) =>
      (FOR_TYPE[facilityType?.name as keyof typeof FOR_TYPE] ?? []).map(menu => ({
        ...menu,
        facilityId: id,
      })),
    )
    .map((menu, index) => ({ ...menu, id: String(3329 + index), date: `${day}T00:00:00` }))
}
