import type { FacilityMenu, MenuItem } from '../types/menuSelector.types'

export interface ProductListItem extends MenuItem {
  id: string
}

/** The menu's moments as it names them first; names that differ only in their letters' case are one. */
export function getMoments({ menuItems }: FacilityMenu) {
  const moments = new Map<string, string>()
  for (const { mealName } of menuItems) {
    const value = mealName.toLowerCase()
    if (mealName && !moments.has(value)) moments.set(value, mealName)
  }
  return [...moments].map(([value, name]) => ({ value, name }))
}

/** What is served at a moment; without one, all of the menu. */
export const mapToListModel = ({ id, menuItems }: FacilityMenu, selectedMoment: string): ProductListItem[] =>
  menuItems
    .filter(({ mealName }) => !selectedMoment || mealName.toLowerCase() === selectedMoment)
    .map(product => ({ ...product, id: `${id}_${product.menuItemId}` }))
