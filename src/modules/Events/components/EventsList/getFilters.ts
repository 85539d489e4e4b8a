/*
 * Builds the filter definitions for the events list: the options, the marks in the calendar, and
 * an `apply` that returns the ids of the events to keep. `getFilters` hands the same input to a
 * builder for each filter. The date filter takes its direction from `future` and not from the
 * chosen value, so switching between past and coming events needs new input with the matching
 * `future`.
 */
import {
  FilterDisplayType,
  FilterPosition,
  type FilterDefinition,
  type FilterOption,
} from '@/components/atoms/Filters/types'
import { toIsoDateString, toLocalDate } from '@/helpers/dateTime'
import type { Label } from '@/helpers/hooks/useLabel'
import { eventsConfig } from '../../api/eventsConfig'
import { DATE_FILTER } from '../../helpers/dateFilter'
import type { Event, EventPreference } from '../../types/event'
import { DATE, INTEREST, INTERESTED_ONLY, isDay } from './filterChoice'
import { getListedDays } from './listedDays'

interface FiltersInput {
  events: Event[]
  /** Whether these are the events to come. */
  future: boolean
  preferences: EventPreference[]
  /**
   * An ISO day such as "2024-02-29"; days are compared as text.
   */
  today: string
  label: Label
}

const getIds = (events: Event[]) => events.map(({ id }) => id)
const getDays = (events: Event[]) => new Set(events.flatMap(({ eventDates }) => eventDates))

function getDateFilter({ events, future, today, label }: FiltersInput): FilterDefinition {
  const days = getDays(events)
  const markedDays = getDays(events.filter(({ isUserInterested }) => isUserInterested))
  const option = (value: string, key: string): FilterOption => ({
    value,
    label: label(key, { textTransform: 'capitalize' }),
    default: value === DATE_FILTER.FUTURE,
  })
  // An event without days is kept in both directions. Otherwise it needs a listed day: where the
  // list doesn't show every day, an event whose only day is today is missing from the past.
  const isListed = (event: Event) =>
    event.eventDates.length === 0 || getListedDays(event, future, today).length > 0

  // Today is the calendar's limit in either direction: the first day for coming events, the last
  // for past ones.
  return {
    id: DATE,
    name: label('filter label: date', { textTransform: 'capitalize' }),
    displayType: FilterDisplayType.CALENDAR,
    position: FilterPosition.NOT_IN_MODAL,
    options: [
      option(DATE_FILTER.FUTURE, 'filter label: coming events'),
      option(DATE_FILTER.PAST, 'filter label: past events'),
    ],
    [future ? 'minDate' : 'maxDate']: toLocalDate(today),
    // Days without a loaded event can't be chosen.
    tileDisabled: ({ date }) => !days.has(toIsoDateString(date)),
    tileClassName: ({ date }) => (markedDays.has(toIsoDateString(date)) ? 'highlighted' : null),
    apply: ([date = DATE_FILTER.FUTURE]) =>
      getIds(events.filter(isDay(date) ? ({ eventDates }) => eventDates.includes(date) : isListed)),
  }
}

/** The server applies this filter, so `apply` keeps all events. */
const getInterestFilter = ({ events, label }: FiltersInput): FilterDefinition => ({
  id: INTEREST,
  name: label('filter label: interest', { textTransform: 'capitalize' }),
  displayType: FilterDisplayType.EXPANDED,
  position: FilterPosition.NOT_IN_MODAL,
  options: [
    { value: 'all_events', label: label('All events'), default: true },
    { value: INTERESTED_ONLY, label: label('My selection') },
  ],
  apply: () => getIds(events),
})

const getPreferencesFilter = ({ events, preferences }: FiltersInput): FilterDefinition => ({
  id: 'filter_preferences',
  displayType: FilterDisplayType.CHECKBOX_GROUP,
  position: FilterPosition.ALWAYS_IN_MODAL,
  multiple: true,
  options: preferences.map(({ id, name, type }) => ({
    value: id,
    label: name ?? '',
    group: type ?? undefined,
  })),
  // Nothing chosen keeps all events. Otherwise one shared preference is enough: "sport" and
  // "health" keep an event for "food" and "health".
  apply: chosen =>
    getIds(
      events.filter(event => chosen.length === 0 || event.preferences.some(({ id }) => chosen.includes(id))),
    ),
})

export function getFilters(input: FiltersInput) {
  const { isInterestEnabled, displayPreferencesFilter } = eventsConfig()
  // Without any options, the filter's modal would be empty and never open.
  const hasPreferences = displayPreferencesFilter && input.preferences.length > 0
  return [
    getDateFilter(input),
    ...(isInterestEnabled ? [getInterestFilter(input)] : []),
    ...(hasPreferences ? [getPreferencesFilter(input)] : []),
  ]
}
