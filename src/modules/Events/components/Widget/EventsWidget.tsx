/*
 * Shows the site's coming events as a list of tiles, with a modal for sharing. The query's answer
 * passes through `useLastEvents`, and its result feeds both the tiles and the link to the whole
 * list, which is left out while there are no events. Each tile gets a copy of its event whose
 * description is replaced by the next day and its times.
 */
import { EventsEmptyIcon } from '@/assets/icons/legacy/EventsEmptyIcon'
import { BackgroundWidgetEventIllustration } from '@/assets/illustrations/BackgroundWidgetEventIllustration'
import { ListWidget } from '@/components/molecules/ListWidget/ListWidget'
import { useShareModal } from '@/helpers/hooks/useShareModal'
import { useToday } from '@/helpers/hooks/useToday'
import { useLanguage } from '@/modules/Core/hooks/useLanguage'
import { useSite } from '@/modules/Core/hooks/useSite'
import { useGetEventsQuery } from '../../api/eventsApi'
import { pagePaths } from '../../config'
import { describeNextDay } from '../../helpers/eventTimes'
import { useEventTranslation } from '../../hooks/useEventTranslation'
import { EventTile } from '../EventTile/EventTile'
import { useLastEvents } from './useLastEvents'

export function EventsWidget() {
  const label = useEventTranslation('Widget')
  const { currentLanguageCode: languageCode } = useLanguage()
  const today = useToday()
  const siteId = useSite()?.id ?? ''
  const { shareOptionsModal, triggerShareModal } = useShareModal({ label })
  const query = useGetEventsQuery({ siteId, future: true, preferredevents: false, useErrorBoundary: false })
  // `currentData` is undefined until the present site's answer arrives, so another site's events
  // don't appear. After an empty answer for the same site, the earlier events stay.
  const events = useLastEvents(siteId, query.currentData)
  return (
    <>
      <ListWidget
        id="events-widget"
        illustration={<BackgroundWidgetEventIllustration />}
        title={label('Ref: Carousel title')}
        seeAllPath={events.length > 0 ? pagePaths.Module : undefined}
        query={query}
        items={events}
        itemRenderer={event => (
          <EventTile
            event={{ ...event, description: describeNextDay(event, today, label, languageCode) }}
            triggerShareModal={triggerShareModal}
            label={label}
          />
        )}
        noResults={{ icon: <EventsEmptyIcon />, title: label('No info yet, come back later') }}
      />
      {shareOptionsModal}
    </>
  )
}
