import type { Daypart, DaypartMenu, MenuProduct } from '../api/api.types'

type Menu = DaypartMenu | null | undefined

const getProducts = ({ sections }: Daypart) => sections.flatMap(({ items }) => items)

/** The moments of the day. Names that differ only in case count as one. */
export const getMoments = (menu: Menu) => [...new Set(menu?.dayparts.map(({ name }) => name.toLowerCase()))]

/** A menu may contain the same product at several moments; this is the first. */
export const getMenuItem = (menu: Menu, id: string) =>
  menu?.dayparts.flatMap(getProducts).find(item => item.id === id)

/** The products of a moment in the menu's order. Their category is the name of their section. */
export const mapToListModel = (menu: Menu, moment: string): MenuProduct[] =>
  (menu?.dayparts ?? [])
    .filter(({ name }) => name.toLowerCase() === moment)
    .flatMap(({ sections }) => sections)
    .flatMap(({ name, items }) => items.map(item => ({ ...item, category: name })))

/** The products of each moment. If several moments have the same name, the last one counts. */
export const mapItemsPerDaypart = (menu: Menu) =>
  new Map(menu?.dayparts.map(daypart => [daypart.name.toLowerCase(), getProducts(daypart)]))
