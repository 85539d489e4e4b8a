import type { Daypart, DaypartMenu, MenuProduct } from '../api/api.types'

type Menu = DaypartMenu | null | undefined

const getProducts = ({ sections }: Daypart) => sections.flatMap(({ items }) => items)

/** A day's moments; names that differ only in their letters' case are one. */
export const getMoments = (menu: Menu) => [...new Set(menu?.dayparts.map(({ name }) => name.toLowerCase()))]

/** The first product with the id; a menu may hold it at several moments. */
export const getMenuItem = (menu: Menu, id: string) =>
  menu?.dayparts.flatMap(getProducts).find(item => item.id === id)

/** What is served at a moment, in the menu's order. */
export const mapToListModel = (menu: Menu, moment: string): MenuProduct[] =>
  (menu?.dayparts ?? [])
    .filter(({ name }) => name.toLowerCase() === moment)
    .flatMap(({ sections }) => sections)
    .flatMap(({ name, items }) => items.map(item => ({ ...item, category: name })))

/** What each moment serves. Of several with the same name the last counts. */
export const mapItemsPerDaypart = (menu: Menu) =>
  new Map(menu?.dayparts.map(daypart => [daypart.name.toLowerCase(), getProducts(daypart)]))
