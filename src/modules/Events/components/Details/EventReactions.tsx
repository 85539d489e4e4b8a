/*
 * Puts the actions for one event under its details: reactions, and a button that marks the event
 * as a favorite. The brand's configuration decides on each of the two separately. Both changes go
 * through mutations or hooks, and the new state comes back with the event, as nothing is stored
 * here.
 */
import { StarFilled24Icon } from '@/assets/icons/line/StarFilled24Icon'
import { StarOutlined24Icon } from '@/assets/icons/line/StarOutlined24Icon'
import { Button, ButtonLook } from '@/components/atoms/Button/Button'
import { ItemActions } from '@/components/molecules/ItemActions/ItemActions'
import { useToggleInterestMutation } from '../../api/eventsApi'
import { eventsConfig } from '../../api/eventsConfig'
import { getEventDetailsLink } from '../../frontDoor'
import { useEventTranslation } from '../../hooks/useEventTranslation'
import { useToggleReaction } from '../../hooks/useToggleReaction'
import type { EventDetails } from '../../types/event'

export function EventReactions({ eventDetails }: { eventDetails: EventDetails }) {
  const label = useEventTranslation('EventDetails')
  const toggleReaction = useToggleReaction()
  const [toggleInterest] = useToggleInterestMutation()
  const { isInterestEnabled, isReactionsEnabled } = eventsConfig()
  const { id, name, reactions, isUserInterested } = eventDetails
  // Undefined reactions tell ItemActions that the brand has none, which differs from an event with
  // a total of 0. The button's text stays the same in both states, so aria-pressed and the icon
  // carry the difference. The mutation gets the present state, not the wanted one: true means that
  // the event is marked now.
  return (
    <ItemActions
      title={name}
      path={getEventDetailsLink(id)}
      reactions={isReactionsEnabled ? reactions : undefined}
      onReact={type => toggleReaction(type, eventDetails)}
      label={label}
    >
      {isInterestEnabled && (
        <Button
          id="events-bookmark-button"
          analyticsKey="events-bookmark-button"
          look={ButtonLook.TERTIARY}
          affix={isUserInterested ? StarFilled24Icon : StarOutlined24Icon}
          contentCenterAlign
          aria-pressed={isUserInterested}
          onClick={() => toggleInterest({ eventId: id, isUserInterested })}
          data-testid="bookmark-button"
        >
          {label('Ref: Favorite')}
        </Button>
      )}
    </ItemActions>
  )
}
