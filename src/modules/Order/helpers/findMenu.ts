import type { FacilityMenu } from '../types/menuSelector.types'

/** The menu with this id. If several facilities offer it, the one of this facility. */
export function findMenu(menus: FacilityMenu[], facilityId: string, menuId: string) {
  const found = menus.filter(({ id }) => id === menuId)
  return found.find(menu => menu.facilityId === facilityId) ?? found[0]
}
