import type { DaypartMenu, MenuProduct } from '../api/api.types'

/** A day's moments; names that differ only in their letters' case are one. */
export const getMoments = (menu: DaypartMenu | null | undefined) => [
  ...new Set(menu?.dayparts.map(({ name }) => name.toLowerCase())),
]

/** The first product with the id; a menu may hold it at several moments. */
export const getMenuItem = (menu: DaypartMenu | null, id: string) =>
  menu?.dayparts
    .flatMap(({ sections }) => sections)
    .flatMap(({ items }) => items)
    .find(item => item.id === id)

/** A product where it stands in the menu: the same one may be served twice. */
export interface ProductListItem {
  id: string
  title: string
  category: string
  product: MenuProduct
}

/** What is served at a moment, in the menu's order. */
export const mapToListModel = (menu: DaypartMenu | null | undefined, moment: string): ProductListItem[] =>
  (menu?.dayparts ?? []).flatMap(({ name, sections }, daypartIndex) =>
    name.toLowerCase() === moment
      ? sections.flatMap((section, sectionIndex) =>
          section.items.map((product, index) => ({
            id: [daypartIndex, sectionIndex, index].join('-'),
            title: product.name,
            category: section.name,
            product,
          })),
        )
      : [],
  )

/** What is served first on a day. Of several moments with the same name the last counts. */
export function getFirstItems(menu: DaypartMenu | null | undefined) {
  const [first] = getMoments(menu)
  const daypart = menu?.dayparts.findLast(({ name }) => name.toLowerCase() === first)
  const products = daypart?.sections.flatMap(({ items }) => items) ?? []
  return products.map((product, index) => ({ id: String(index), product }))
}
