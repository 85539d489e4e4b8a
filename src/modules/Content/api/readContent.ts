/*
 * Turns the gateway's content records into the items that the screens use. readItem fills the
 * fields that feed and article share, with empty texts for missing ones, and the two exported
 * readers add the rest. A feed item keeps just the id of its first image, while an article's image
 * address is awaited here.
 */
import { requirePresent } from '@/api/requirePresent'
import { getRecordAddress } from '@/helpers/images/getRecordAddress'
import { readReactions } from '@/helpers/reactions.helpers'
import { toIsoTime, toStartTime } from '@/helpers/readDateTime'
import { readItems } from '@/helpers/readItems'
import { readSiteIds } from '@/helpers/siteIds'
import {
  type Article,
  type ArticleRecord,
  type ContentItem,
  type ContentRecord,
  type FeedItem,
  IContentType,
} from '../types/content'

/**
 * Surveys have their date read by a function of their own. A date that can't be read, such as
 * "soon", becomes undefined.
 */
const readPublishedDate = ({ type, publishedDate }: ContentRecord<unknown>) =>
  type === IContentType.INMOMENT_SURVEY ? toStartTime(publishedDate) : toIsoTime(publishedDate)

const readItem = (record: ContentRecord<unknown>): ContentItem => ({
  id: record.id,
  title: record.title ?? '',
  details: record.details ?? '',
  type: record.type ?? '',
  publishedDate: readPublishedDate(record),
  expiryDate: toIsoTime(record.expiryDate),
  link: record.link,
  linkedEntity: record.linkedEntity,
  linkedEntityId: record.linkedEntityId,
  reactions: readReactions(record.reactions),
})

/** Throws if the answer has no list, so that the query fails and the screen offers a retry. */
export function readFeed(answer: unknown): FeedItem[] {
  // A null answer is treated as an empty object, so it fails in requirePresent like any answer
  // without a list.
  const { contents } = (answer ?? {}) as { contents?: (ContentRecord<string> | null)[] | null }
  return readItems(requirePresent(contents)).map(record => ({
    ...readItem(record),
    imageId: record.images?.[0] ?? undefined,
  }))
}

/**
 * Markdown counts only if the record marks it as decoded; otherwise it becomes an empty text,
 * which ArticleBody leaves out.
 */
export const readArticle = async (record: ArticleRecord): Promise<Article> => ({
  ...readItem(record),
  mainImage: await getRecordAddress(record.images?.[0]),
  markdown: record.markdownDecoded ? (record.markdown ?? '') : '',
  siteIds: readSiteIds(record.sites),
})
