import type { ReactionCounts } from '@/helpers/reactions.helpers'

export const IContentType = {
  NORMAL: 'Normal',
  PROMOTIONAL: 'Promotional',
  FEATURED: 'Featured',
  /** A survey of an outside vendor, which travels with the news. */
  INMOMENT_SURVEY: 'Inmoment-Survey',
} as const

/** An image as the answer for one article holds it. */
export interface ImageRecord {
  id: string
  mimeType: string
  /** Base64, or a whole data address. */
  content: string
}

interface ContentFields {
  id: string
  title: string
  /** HTML. */
  details?: string | null
  type?: string | null
  /** Some servers write "2024-08-05T14:54:00Z", others "8/5/2024 2:54:00 PM" in local time. */
  publishedDate?: string | null
  expiryDate?: string | null
  link?: { url?: string | null; text?: string | null } | null
  linkedEntity?: string | null
  linkedEntityId?: string | null
  reactions?: ReactionCounts | null
}

/** An article or promotion as the site's feed lists it. */
export interface FeedRecord extends ContentFields {
  /** Image ids. */
  images?: string[] | null
}

/** One article as its own answer gives it. */
export interface ContentRecord extends ContentFields {
  images?: ImageRecord[] | null
  markdown?: string | null
  /** Whether the markdown is there to be shown. */
  markdownDecoded?: boolean | null
  /** The sites that the article belongs to. */
  sites?: ({ id: string } | string)[] | null
  /** Says why the user may not read it. */
  error?: { code?: string | null } | null
}
