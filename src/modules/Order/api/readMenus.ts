/*
 * Turns the answer of the menus endpoint into complete menus, with gaps filled from the empty
 * objects and dates in one format. Null is allowed for the answer and for its entries.
 */
import { toIsoDateString } from '@/helpers/dateTime'
import { fillAll, fillMissing, type ReceivedItem } from '@/helpers/fillMissing'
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

function readMenu(received: ReceivedItem<FacilityMenu>): FacilityMenu {
  const menu = fillMissing(received, EMPTY_MENU)
  // Read after filling, so that a missing date is '' here. A date that can't be read ends as ''
  // too.
  const day = readDay(menu.date)
  return {
    ...menu,
    date: day ? toIsoDateString(day) : '',
    menuItems: fillAll(menu.menuItems, EMPTY_ITEM),
  }
}

export type MenusAnswer = (ReceivedItem<FacilityMenu> | null)[] | null

/** The key includes the facility, as several facilities may offer the same menu. */
export const readMenus = (answer: MenusAnswer) =>
  readItems(answer, ({ facilityId, id }) => `${facilityId}_${id}`).map(readMenu)
