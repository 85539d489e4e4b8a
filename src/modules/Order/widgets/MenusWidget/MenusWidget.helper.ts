import type { MenuSelectorItem, MenuVisit } from '../../types/menuSelector.types'

/** The menus that the user opens most come first; the others keep their order. */
export function sortFacilitiesByMenuTypeAndVisits(items: MenuSelectorItem[], visits: MenuVisit[]) {
  const counts = visits.toSorted((a, b) => b.visits - a.visits)
  const places = new Map(counts.map(({ menuId }, index) => [menuId, index]))
  const getPlace = ({ menu }: MenuSelectorItem) => places.get(menu.id) ?? counts.length
  return items.toSorted((a, b) => getPlace(a) - getPlace(b))
}
