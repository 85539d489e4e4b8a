import type { ErrorPageOption } from '@/api/errorPageOption'
import type { ImageRecord } from '@/helpers/images/getRecordAddress'
import type { ReactionCounts } from '@/helpers/reactions.helpers'
import type { SiteList } from '@/helpers/siteIds'

interface Preference {
  id: string
  name?: string | null
}

/** What the server sends of an event; its list names the images by their ids alone. */
export interface EventRecord<Image> {
  id: string
  name?: string | null
  description?: string | null
  location?: string | null
  /** "2022-09-05T14:06:00Z": the first day, and when the event begins on each of its days. */
  startDate?: string | null
  /** The last day, and when the event ends on each of its days. */
  endDate?: string | null
  /** "2022-09-05". */
  eventDates?: (string | null)[] | null
  link?: { url?: string | null; text?: string | null } | null
  /** Whom the event is for. */
  preferences?: (Preference | null)[] | null
  images?: (Image | null)[] | null
  isUserInterested?: boolean | null
  reactions?: Partial<ReactionCounts> | null
}

export interface EventDetailsRecord extends EventRecord<ImageRecord> {
  markdown?: string | null
  /** Whether the markdown is there to be shown. */
  markdownDecoded?: boolean | null
  sites?: SiteList
  /** Why the user may not see it. */
  error?: { code?: string | null } | null
}

export interface Event {
  id: string
  name: string
  description: string
  location: string
  /** As the server writes them; empty when there are none. */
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
  /** The address of its picture. */
  mainImage?: string
  markdown: string
  link: { url: string; text: string }
}

export interface EventDetailsResult {
  /** Absent when the user can't see it, for one of the reasons below. */
  eventDetails?: EventDetails
  onDifferentSite: boolean
  notFound: boolean
  /** The server's code for the reason, if it gives one. */
  permissionDenied: boolean | string
}

/** What users can choose events by, under the name of its group. */
export interface EventPreference extends Preference {
  type?: string | null
  description?: string | null
}

export interface EventsListArgs extends ErrorPageOption {
  siteId: string
  /** Coming events, or past ones. */
  future: boolean
  /** Only those that the user marked. */
  preferredevents: boolean
}
