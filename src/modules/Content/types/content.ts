import type { ImageRecord } from '@/helpers/images/getRecordAddress'
import type { ReactionCounts } from '@/helpers/reactions.helpers'
import type { SiteList } from '@/helpers/siteIds'

export const IContentType = {
  NORMAL: 'Normal',
  PROMOTIONAL: 'Promotional',
  FEATURED: 'Featured',
  /** A survey of an outside vendor, which the server sends with the news. */
  INMOMENT_SURVEY: 'Inmoment-Survey',
} as const

/** An article as the server sends it. `Image` is an id in the feed, but the image itself in an article. */
export interface ContentRecord<Image> {
  id: string
  title?: string | null
  /** HTML. */
  details?: string | null
  type?: string | null
  publishedDate?: string | null
  expiryDate?: string | null
  images?: (Image | null)[] | null
  link?: { url?: string | null; text?: string | null } | null
  linkedEntity?: string | null
  linkedEntityId?: string | null
  reactions?: Partial<ReactionCounts> | null
}

export interface ArticleRecord extends ContentRecord<ImageRecord> {
  markdown?: string | null
  /** The markdown is shown only if this is true. */
  markdownDecoded?: boolean | null
  sites?: SiteList
  /** Set if the user may not read the article. */
  error?: { code?: string | null } | null
}

/** An article, a promotion or an outside survey. */
export interface ContentItem {
  id: string
  title: string
  /** HTML. */
  details: string
  type: string
  /** ISO; absent when the server's date can't be read. */
  publishedDate?: string
  expiryDate?: string
  link?: ContentRecord<never>['link']
  linkedEntity?: string | null
  linkedEntityId?: string | null
  reactions: ReactionCounts
}

export interface FeedItem extends ContentItem {
  imageId?: string
}

export interface Article extends ContentItem {
  /** The `src` of the image. */
  mainImage?: string
  markdown: string
  siteIds: string[]
}
