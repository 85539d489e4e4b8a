import type { FacilityMenu } from '../types/menuSelector.types'

/** A menu by its id; where several facilities offer it, the one of the named facility. */
export function findMenu(menus: FacilityMenu[], facilityId: string, menuId: string) {
  const found = menus.filter(({ id }) => id === menuId)
  return found.find(menu => menu.facilityId === facilityId) ?? found[0]
}
