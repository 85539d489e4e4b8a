import type { FacilityMenu, MenuItem } from '../types/menuSelector.types'

export interface ProductListItem extends MenuItem {
  id: string
}

/** The menu's moments. Names that differ only in case count as one, and the first of them is shown. */
export function getMoments({ menuItems }: FacilityMenu) {
  const moments = new Map<string, string>()
  for (const { mealName } of menuItems) {
    const value = mealName.toLowerCase()
    if (mealName && !moments.has(value)) moments.set(value, mealName)
  }
  return [...moments].map(([value, name]) => ({ value, name }))
}

/** The products of the moment, or of the whole menu if the moment is empty. */
export const mapToListModel = ({ id, menuItems }: FacilityMenu, selectedMoment: string): ProductListItem[] =>
  menuItems
    .filter(({ mealName }) => !selectedMoment || mealName.toLowerCase() === selectedMoment)
    .map(product => ({ ...product, id: `${id}_${product.menuItemId}` }))
