/** Whether menus can be ordered from. This decides whether links lead to the read-only pages. */
export const MenuType = { All: 0, Orderable: 1, NonOrderable: 2 } as const
export type MenuType = (typeof MenuType)[keyof typeof MenuType]

export interface MenuItem {
  menuItemId: string
  name: string
  description: string
  /** The moment at which it is served, such as "Lunch"; may be empty. */
  mealName: string
  category: string
  subCategory: string
  /** In the site's currency. */
  priceWithTax?: number
  /** Selects the illustration, for example "Tea". */
  genericCategory: string
}

export interface FacilityMenu {
  id: string
  facilityId: string
  name: string
  /** "2024-07-23", or empty. */
  date: string
  menuItems: MenuItem[]
}

/** A menu and its facility, as an item of the lists. */
export interface MenuSelectorItem {
  id: string
  facilityTitle: string
  menu: FacilityMenu
  menuImageSource?: string | null | undefined
}

export interface MenuVisit {
  menuId: string
  visits: number
}
