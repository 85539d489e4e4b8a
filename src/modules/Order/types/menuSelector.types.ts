/** How a site lets its menus be used, which decides under which root a link opens them. */
export const MenuType = { All: 0, Orderable: 1, NonOrderable: 2 } as const
export type MenuType = (typeof MenuType)[keyof typeof MenuType]

export interface MenuItem {
  menuItemId: string
  name: string
  description: string
  /** The moment at which it is served, such as "Lunch"; empty for none. */
  mealName: string
  category: string
  subCategory: string
  /** In the site's currency. */
  priceWithTax?: number
  /** Names its drawing, such as "Tea". */
  genericCategory: string
}

/** What a facility offers on a day. */
export interface FacilityMenu {
  id: string
  facilityId: string
  name: string
  /** "2024-07-23", or empty. */
  date: string
  menuItems: MenuItem[]
}

/** A menu with the facility that publishes it, as the lists of menus show it. */
export interface MenuSelectorItem {
  id: string
  facilityTitle: string
  menu: FacilityMenu
  menuImageSource?: string | undefined
}

export interface MenuVisit {
  menuId: string
  visits: number
}
