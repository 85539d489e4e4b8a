import type { ListSection } from '@/components/molecules/TilesList/types'
import { formatDate } from '@/helpers/dateTime'
import { eventsConfig } from '../../api/eventsConfig'
import type { Event } from '../../types/event'

/** The days under which the list shows an event. Today belongs to the future. */
export function getListedDays({ eventDates }: Event, future: boolean, today: string) {
  if (eventsConfig().showsEveryDay) return eventDates
  return eventDates.filter(day => day >= today === future)
}

/** One section for each day, the nearest first. Events without any day come last, without a title. */
export function groupByDay(
  events: Event[],
  future: boolean,
  today: string,
  languageCode: string,
): ListSection<Event>[] {
  const days = [...new Set(events.flatMap(event => getListedDays(event, future, today)))].toSorted()
  const nearestFirst = future ? days : days.toReversed()
  return [
    ...nearestFirst.map(day => ({
      title: formatDate(day, languageCode),
      filter: (shown: Event[]) => shown.filter(({ eventDates }) => eventDates.includes(day)),
    })),
    { title: '', filter: shown => shown.filter(({ eventDates }) => eventDates.length === 0) },
  ]
}
