import { fillMissing, type Received } from '@/helpers/fillMissing'
import type { Daypart, DaypartMenu, MenuProduct, MenuSection } from './api.types'

const EMPTY_PRODUCT: MenuProduct = {
  id: '',
  name: '',
  description: '',
  price: '',
  priceInText: '',
  category: '',
}

function readSection(received: Received<MenuSection>) {
  const section = fillMissing(received, { name: '', items: [] })
  return { ...section, items: section.items.map(item => fillMissing(item, EMPTY_PRODUCT)) }
}

function readDaypart(received: Received<Daypart>) {
  const daypart = fillMissing(received, { name: '', sections: [] })
  return { ...daypart, sections: daypart.sections.map(readSection) }
}

export interface MenusAnswer {
  menus?: Received<DaypartMenu>[] | null
}

/** The day's menu is the first of the answer; null on a day without one. */
export function readMenu(answer: MenusAnswer | null): DaypartMenu | null {
  const received = answer?.menus?.[0]
  if (!received) return null
  const menu = fillMissing(received, { id: '', name: '', dayparts: [] })
  return { ...menu, dayparts: menu.dayparts.map(readDaypart) }
}
