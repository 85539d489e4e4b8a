/*
 * Lays out the page of a loaded event: texts and link in the main part, dates at the side,
 * reactions among the actions. It only distributes the event; the parts fetch nothing on display
 * and leave themselves out when they have no content, as the dates and the description do.
 */
import { LocationIcon } from '@/assets/icons/legacy/LocationIcon'
import { ContentTitle } from '@/components/molecules/ContentTitle/ContentTitle'
import { Notification, NotificationLook } from '@/components/molecules/Notification/Notification'
import { OutsideLink } from '@/components/molecules/OutsideLink/OutsideLink'
import { ContentDetailsPage } from '@/components/templates/ContentDetailsPage/ContentDetailsPage'
import { useEventTranslation } from '../../hooks/useEventTranslation'
import type { EventDetails } from '../../types/event'
import { EventDates } from './EventDates'
import { EventDescription } from './EventDescription'
import { EventReactions } from './EventReactions'

interface EventDetailProps {
  eventDetails: EventDetails
  /**
   * Adds a notice but hides nothing: the event stays readable and keeps its actions.
   */
  onDifferentSite: boolean
}

export function EventDetail({ eventDetails, onDifferentSite }: EventDetailProps) {
  const label = useEventTranslation('EventDetails')
  const { name, location, mainImage, link } = eventDetails

  // The name serves as page title, heading and alternative text of the image. A missing link has
  // an empty url, so no link is rendered, even if it has a text.
  return (
    <ContentDetailsPage.WithNotification
      title={name}
      header={{ imageSrc: mainImage, imageAlt: name }}
      heading={<ContentTitle subtitle={location} subtitleIcon={LocationIcon} title={name} />}
      notificationContent={
        onDifferentSite && (
          <Notification look={NotificationLook.INFO} title={label('Ref: Event site different title')}>
            {label('Ref: Event site different description')}
          </Notification>
        )
      }
      sideChildren={<EventDates eventDetails={eventDetails} />}
      actions={<EventReactions eventDetails={eventDetails} />}
    >
      <EventDescription eventDetails={eventDetails} />
      {link.url && <OutsideLink url={link.url} text={link.text} />}
    </ContentDetailsPage.WithNotification>
  )
}
