/*
 * Turns the gateway's answer into a complete `DaypartMenu`, working down from the menu to its
 * dayparts, sections and products. Each level is filled from an empty template before the level
 * below is read, because the readers go through the nested lists without checking for them.
 */
import { fillAll, fillMissing, type Received } from '@/helpers/fillMissing'
import type { Daypart, DaypartMenu, MenuProduct, MenuSection } from './api.types'

const EMPTY_PRODUCT: MenuProduct = {
  id: '',
  name: '',
  description: '',
  price: '',
  priceInText: '',
  category: '',
}

const EMPTY_SECTION: MenuSection = { name: '', items: [] }
const EMPTY_DAYPART: Daypart = { name: '', sections: [] }

const readSection = (section: MenuSection): MenuSection => ({
  ...section,
  items: fillAll(section.items, EMPTY_PRODUCT),
})

const readDaypart = (daypart: Daypart): Daypart => ({
  ...daypart,
  sections: fillAll(daypart.sections, EMPTY_SECTION).map(readSection),
})

export interface MenusAnswer {
  menus?: (Received<DaypartMenu> | null)[] | null
}

/** The answer's first menu is the one of the day. Null if there is none. */
export function readMenu(answer: MenusAnswer | null): DaypartMenu | null {
  // Skips null entries, so `[null, menu]` gives `menu`. A missing answer, a missing list and an
  // empty list all end in null.
  const received = answer?.menus?.find(menu => menu !== null)
  if (!received) return null
  const menu = fillMissing(received, { id: '', name: '', dayparts: [] })
  return { ...menu, dayparts: fillAll(menu.dayparts, EMPTY_DAYPART).map(readDaypart) }
}
