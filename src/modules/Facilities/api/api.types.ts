import type { ImageInfo } from '@/components/atoms/ImageWithFallback/ImageWithFallback'

export interface OpeningHoursEntry {
  /** What the rule is called, a season for instance. */
  name: string
  /** English weekdays in any order; none means every day. */
  day: string[]
  /** "08:30", or empty. */
  openTime: string
  closeTime: string
  isOpenAllDay: boolean
}

/** A restaurant, a shop or another place of a site. */
export interface FacilityDataItem {
  id: string
  title: string
  /** The title, the client and the site, joined by hyphens. */
  name: string
  description: string
  email: string
  phone: string
  sequence: number
  /** Image ids, of which the first is shown. */
  images: string[]
  openingHours: OpeningHoursEntry[]
  facilityType?: { id: string; name: string }
  menuNote: string
  /** Where its offering is shown outside the app. */
  externalUrl?: string
  /** Added here once the picture has arrived. */
  imageInfo?: ImageInfo
}
