import type { FacilityMenu } from '../types/menuSelector.types'

/** A product of any of the day's menus. */
export const getMenuItemById = (menuItemId: string, menus: FacilityMenu[]) =>
  menus.flatMap(({ menuItems }) => menuItems).find(item => item.menuItemId === menuItemId)
