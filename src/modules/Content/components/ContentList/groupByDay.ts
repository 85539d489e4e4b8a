import type { ListSection } from '@/components/molecules/TilesList/types'
import { formatDate } from '@/helpers/dateTime'
import type { FeedItem } from '../../types/content'

/** One section for each day, in the order of their first items. Items without a date come last, without a title. */
export function groupByDay(items: FeedItem[], languageCode: string): ListSection<FeedItem>[] {
  const days = new Map(
    items.map(({ id, publishedDate }) => [id, publishedDate ? formatDate(publishedDate, languageCode) : '']),
  )
  const titles = [...new Set(days.values())].filter(Boolean)
  return [...titles, ''].map(title => ({
    title,
    filter: items => items.filter(({ id }) => days.get(id) === title),
  }))
}
