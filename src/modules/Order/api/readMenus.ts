import { toIsoDateString } from '@/helpers/dateTime'
import { fillMissing, type Received } from '@/helpers/fillMissing'
import { readDay } from '@/helpers/readDateTime'
import { readItems } from '@/helpers/readItems'
import type { FacilityMenu, MenuItem } from '../types/menuSelector.types'

const EMPTY_MENU: FacilityMenu = { id: '', facilityId: '', name: '', date: '', menuItems: [] }
const EMPTY_ITEM: MenuItem = {
  menuItemId: '',
  name: '',
  description: '',
  mealName: '',
  category: '',
  subCategory: '',
  genericCategory: '',
}

function readMenu(received: Received<FacilityMenu> | null): FacilityMenu {
  const menu = fillMissing(received, EMPTY_MENU)
  const day = readDay(menu.date)
  return {
    ...menu,
    date: day ? toIsoDateString(day) : '',
    menuItems: menu.menuItems.filter(Boolean).map(item => fillMissing(item, EMPTY_ITEM)),
  }
}

export type MenusAnswer = (Received<FacilityMenu> | null)[] | null

/** A day's menus; one without an id could not be opened. */
export const readMenus = (answer: MenusAnswer) => readItems((answer ?? []).map(readMenu))
