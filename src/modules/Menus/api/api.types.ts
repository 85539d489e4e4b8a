export interface MenuProduct {
  id: string
  name: string
  description: string
  /** "6.00", or empty. */
  price: string
  /** Ready to show: "AUD6.00", or empty. */
  priceInText: string
  category: string
}

export interface MenuSection {
  /** The category of its items. */
  name: string
  items: MenuProduct[]
}

/** A part of the day, such as lunch, and its dishes. */
export interface Daypart {
  name: string
  sections: MenuSection[]
}

/** A facility's menu for one day. */
export interface DaypartMenu {
  id: string
  name: string
  dayparts: Daypart[]
}
