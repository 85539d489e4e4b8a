import type { ImageRecord } from '@/helpers/images/getRecordAddress'
import type { ReactionCounts } from '@/helpers/reactions.helpers'
import type { SiteList } from '@/helpers/siteIds'

export const IContentType = {
  NORMAL: 'Normal',
  PROMOTIONAL: 'Promotional',
  FEATURED: 'Featured',
  /** A survey of an outside vendor, which travels with the news. */
  INMOMENT_SURVEY: 'Inmoment-Survey',
} as const

/** What the server sends of an article; its feed names the images by their ids alone. */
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
  /** Whether the markdown is there to be shown. */
  markdownDecoded?: boolean | null
  sites?: SiteList
  /** Why the user may not read it. */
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

/** An item of the site's feed. */
export interface FeedItem extends ContentItem {
  imageId?: string
}

export interface Article extends ContentItem {
  /** The address of its picture. */
  mainImage?: string
  markdown: string
  siteIds: string[]
}
