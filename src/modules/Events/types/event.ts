import type { ErrorPageOption } from '@/api/errorPageOption'
import type { ImageRecord } from '@/helpers/images/getRecordAddress'
import type { ReactionCounts } from '@/helpers/reactions.helpers'
import type { SiteList } from '@/helpers/siteIds'

interface Preference {
  id: string
  name?: string | null
}

/** An event as the server sends it. `Image` is an id in the list, and the image itself in a single event. */
export interface EventRecord<Image> {
  id: string
  name?: string | null
  description?: string | null
  location?: string | null
  /** The first day, with the time at which the event begins on each of its days: "2022-09-05T14:06:00Z". */
  startDate?: string | null
  /** The last day, with the time at which the event ends on each of its days. */
  endDate?: string | null
  /** "2022-09-05". */
  eventDates?: (string | null)[] | null
  link?: { url?: string | null; text?: string | null } | null
  /** The interests that the event is for, such as "Sport". */
  preferences?: (Preference | null)[] | null
  images?: (Image | null)[] | null
  isUserInterested?: boolean | null
  reactions?: Partial<ReactionCounts> | null
}

export interface EventDetailsRecord extends EventRecord<ImageRecord> {
  markdown?: string | null
  /** The markdown is shown only if this is true. */
  markdownDecoded?: boolean | null
  sites?: SiteList
  /** Set if the user may not see the event. */
  error?: { code?: string | null } | null
}

export interface Event {
  id: string
  name: string
  description: string
  location: string
  /** In the server's format; empty if missing. */
  startDate: string
  endDate: string
  /** Calendar days, "2022-09-05". */
  eventDates: string[]
  preferences: Preference[]
  imageId?: string
  isUserInterested: boolean
  reactions: ReactionCounts
}

export interface EventDetails extends Event {
  /** The `src` of the image. */
  mainImage?: string
  markdown: string
  link: { url: string; text: string }
}

export interface EventDetailsResult {
  /** Undefined if the user can't see the event, for one of the reasons below. */
  eventDetails?: EventDetails
  onDifferentSite: boolean
  notFound: boolean
  /** The server's error code, or true if it sent none. */
  permissionDenied: boolean | string
}

/** An option of the preferences filter. `type` is the name of its group. */
export interface EventPreference extends Preference {
  type?: string | null
  description?: string | null
}

export interface EventsListArgs extends ErrorPageOption {
  siteId: string
  /** False for past events. */
  future: boolean
  /** Whether to list only the events that the user has marked. */
  preferredevents: boolean
}
