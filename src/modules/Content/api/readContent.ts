import { decodeImageSource } from '@/helpers/images/decodeImageSource'
import { toImageAddress } from '@/helpers/images/toImageAddress'
import { getImageSrcFromInfo } from '@/helpers/misc/format'
import { readReactions } from '@/helpers/reactions.helpers'
import { readDateTime } from '@/helpers/readDateTime'
import { readItems } from '@/helpers/readItems'
import type {
  Article,
  ArticleRecord,
  ContentItem,
  ContentRecord,
  FeedItem,
  ImageRecord,
} from '../types/content'

const toIso = (date: string | null | undefined) => readDateTime(date)?.toISOString()

const readItem = (record: ContentRecord<unknown>): ContentItem => ({
  id: record.id,
  title: record.title ?? '',
  details: record.details ?? '',
  type: record.type ?? '',
  publishedDate: toIso(record.publishedDate),
  expiryDate: toIso(record.expiryDate),
  link: record.link,
  linkedEntity: record.linkedEntity,
  linkedEntityId: record.linkedEntityId,
  reactions: readReactions(record.reactions),
})

/** The items of the site's feed in its order, outside surveys included. An answer without a list is a failure. */
export function readFeed(answer: unknown): FeedItem[] {
  const { contents } = (answer ?? {}) as { contents?: (ContentRecord<string> | null)[] | null }
  if (!contents) throw new Error('The answer names no contents')
  return readItems(contents).map(record => ({
    ...readItem(record),
    imageId: record.images?.[0] ?? undefined,
  }))
}

const getAddress = (image: ImageRecord | null | undefined) =>
  image?.content ? toImageAddress(decodeImageSource(getImageSrcFromInfo(image))) : undefined

export const readArticle = (record: ArticleRecord): Article => ({
  ...readItem(record),
  mainImage: getAddress(record.images?.[0]),
  markdown: record.markdownDecoded ? (record.markdown ?? '') : '',
  siteIds: (record.sites ?? []).flatMap(site => (typeof site === 'string' ? site : (site?.id ?? []))),
})
