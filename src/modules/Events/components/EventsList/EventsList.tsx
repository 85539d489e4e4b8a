/*
 * Loads the active site's events and shows them as a searchable, filterable list, by day unless
 * the user has picked one. The filter choice drives a loop: ListPage reports it, readChoice
 * derives the query from it, and the answer supplies both the tiles and the next set of filters.
 * Only past or future and the preferred events are asked of the API; other choices apply to the
 * events already loaded.
 */
import { useMemo, useState } from 'react'
import { ContentListIllustration } from '@/assets/illustrations/ContentListIllustration'
import type { FilteringState } from '@/components/atoms/Filters/types'
import { ListPage } from '@/components/templates/ListPage/ListPage'
import { useShareModal } from '@/helpers/hooks/useShareModal'
import { useToday } from '@/helpers/hooks/useToday'
import { useLanguage } from '@/modules/Core/hooks/useLanguage'
import { useSite } from '@/modules/Core/hooks/useSite'
import { useGetEventsPreferencesQuery, useGetEventsQuery } from '../../api/eventsApi'
import { eventsConfig } from '../../api/eventsConfig'
import { describeTimes } from '../../helpers/eventTimes'
import { useEventTranslation } from '../../hooks/useEventTranslation'
import type { Event, EventPreference } from '../../types/event'
import { EventListSkeleton } from '../EventListSkeleton/EventListSkeleton'
import { EventTile } from '../EventTile/EventTile'
import { readChoice } from './filterChoice'
import { getFilters } from './getFilters'
import { groupByDay } from './listedDays'

/**
 * Shared constants, since a new empty array on each render would defeat the memos below while
 * there is no answer.
 */
const noEvents: Event[] = []
const noPreferences: EventPreference[] = []

export default function EventsList() {
  const label = useEventTranslation('EventsList')
  const { currentLanguageCode: languageCode } = useLanguage()
  const siteId = useSite({ throwWhenNoActiveSite: true })?.id ?? ''
  const today = useToday()
  const { displayPreferencesFilter, isSearchCollapsible } = eventsConfig()
  const { shareOptionsModal, triggerShareModal } = useShareModal({ label })

  const [filtering, setFiltering] = useState<FilteringState>({})
  // An empty choice is valid and is what the page starts with.
  const { hasDay, future, preferredevents } = readChoice(filtering, today)
  const query = useGetEventsQuery({ siteId, future, preferredevents })
  // Brands without this filter skip the request and keep the empty list.
  const { data: preferences = noPreferences } = useGetEventsPreferencesQuery(undefined, {
    skip: !displayPreferencesFilter,
  })

  // currentData is empty after a change of arguments, so past events don't stay on screen while
  // future ones load; data would still hold them.
  const answer = query.currentData ?? noEvents
  // Replaces the event's own description with its times. The tiles show that text and the search
  // matches it, so words from the original description aren't found in the list.
  const events = useMemo(
    () => answer.map(event => ({ ...event, description: describeTimes(event, label) })),
    [answer, label],
  )
  // With a day chosen, undefined gives a plain list, as headings by day would add nothing. Today
  // is a dependency because the grouping changes when the date does.
  const sections = useMemo(
    () => (hasDay ? undefined : groupByDay(events, future, today, languageCode)),
    [hasDay, events, future, today, languageCode],
  )
  // Built from all loaded events, not from those the filters leave, so a choice doesn't remove the
  // other options.
  const filter = useMemo(
    () => ({
      filters: getFilters({ events, future, preferences, today, label }),
      handleFilteringChange: setFiltering,
    }),
    [events, future, preferences, today, label],
  )

  return (
    <ListPage
      title={label('Ref: Page title')}
      hasBackLink={false}
      query={query}
      placeholders={<EventListSkeleton />}
      items={events}
      itemRenderer={event => <EventTile {...{ event, triggerShareModal, label }} />}
      sections={sections}
      // The sections would only hold what is shown so far.
      config={{ disableInfiniteScroll: true }}
      search={{
        searchableKeys: ['name', 'description', 'location'],
        placeholder: label('Ref: Search'),
        collapsible: isSearchCollapsible,
      }}
      filter={filter}
      hideFilterTitle
      illustration={<ContentListIllustration />}
    >
      {shareOptionsModal}
    </ListPage>
  )
}
