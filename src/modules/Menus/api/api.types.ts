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

/** A moment of the day, with what is served then. */
export interface Daypart {
  name: string
  sections: MenuSection[]
}

/** What a facility serves on one day. */
export interface DaypartMenu {
  id: string
  name: string
  dayparts: Daypart[]
}
