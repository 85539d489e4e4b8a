/*
 * Finds an item by its id; the first match in menu order wins.
 */
import type { FacilityMenu } from '../types/menuSelector.types'

export const getMenuItemById = (menuItemId: string, menus: FacilityMenu[]) =>
  menus.flatMap(({ menuItems }) => menuItems).find(item => item.menuItemId === menuItemId)
