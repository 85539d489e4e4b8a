import type { ListSection } from '@/components/molecules/TilesList/types'
import type { FacilityMenu, MenuItem } from '../types/menuSelector.types'

export interface ProductListItem {
  id: string
  /** What the search looks at. */
  title: string
  product: MenuItem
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
    .map(product => ({ id: `${id}_${product.menuItemId}`, title: product.name, product }))

type Group = 'category' | 'subCategory'

const getNames = (items: ProductListItem[], group: Group) => [
  ...new Set(items.map(({ product }) => product[group])),
]

const getGroup = (items: ProductListItem[], group: Group, name: string) =>
  items.filter(({ product }) => product[group] === name)

/** What has no sub-category stands first, without a title of its own. */
function buildSubSections(items: ProductListItem[]): ListSection<ProductListItem>[] {
  const names = getNames(items, 'subCategory').filter(Boolean)
  if (names.length === 0) return []
  return ['', ...names].map(title => ({ title, filter: all => getGroup(all, 'subCategory', title) }))
}

/** A section for each category, in the order in which the products name them. */
export const buildSections = (items: ProductListItem[]): ListSection<ProductListItem>[] =>
  getNames(items, 'category').map(title => ({
    title,
    filter: all => getGroup(all, 'category', title),
    sections: buildSubSections(getGroup(items, 'category', title)),
  }))
