import type { ImageInfo } from '@/components/atoms/ImageWithFallback/ImageWithFallback'

export interface OpeningHoursEntry {
  /** For example the season in which these hours apply. */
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
  /** The ids of its images, of which only the first is shown. */
  images: string[]
  openingHours: OpeningHoursEntry[]
  facilityType?: { id: string; name: string }
  menuNote: string
  /** A page outside the client that shows the facility's offering. */
  externalUrl?: string
  /** Added by `addPictures` when the first image has loaded; null if it can't be had. */
  imageInfo?: ImageInfo | null
}
