/*
 * Shows one event of the list as a tile that links to its details, with a star and actions where
 * the brand has them. The event comes with its description already replaced by a date or time.
 * Marking and reacting go through the same mutation and hook as on the details page, and the tile
 * keeps no copy of the result.
 */
import { getTileActions } from '@/components/molecules/ItemActions/getTileActions'
import { ItemPicture } from '@/components/molecules/ItemPicture/ItemPicture'
import { ReactionsSummary } from '@/components/molecules/Reactions/ReactionsSummary'
import { Tile } from '@/components/molecules/Tile/Tile'
import type { Label } from '@/helpers/hooks/useLabel'
import { useToggleInterestMutation } from '../../api/eventsApi'
import { eventsConfig } from '../../api/eventsConfig'
import { getEventDetailsLink } from '../../frontDoor'
import { useToggleReaction } from '../../hooks/useToggleReaction'
import type { Event } from '../../types/event'
import styles from './EventTile.module.css'
import { StarAction } from './StarAction'

interface EventTileProps {
  /** With the event's date or time as its `description`. */
  event: Event
  /**
   * Owned by the list, so that all tiles share one modal.
   */
  triggerShareModal: (title: string, path: string) => void
  label: Label
}

export function EventTile({ event, triggerShareModal, label }: EventTileProps) {
  const toggleReaction = useToggleReaction()
  const [toggleInterest] = useToggleInterestMutation()
  const { id, name, location, description, imageId, isUserInterested } = event
  const { isInterestEnabled, isReactionsEnabled } = eventsConfig()
  const path = getEventDetailsLink(id)
  // Undefined switches off both the summary below the text and the reactions among the actions.
  const reactions = isReactionsEnabled ? event.reactions : undefined

  // The title names the state and what a press does, so it changes with each toggle. The mutation
  // is given the present state, not the wanted one.
  const star = (
    <StarAction
      isSelected={isUserInterested}
      title={label(
        isUserInterested
          ? 'Ref: Currently event preferred. Click to make not preferred'
          : 'Ref: Currently event not preferred. Click to make preferred',
      )}
      onClick={() => void toggleInterest({ eventId: id, isUserInterested })}
    />
  )
  // The dot separates place and time, so it needs both: "Hall" and "10:00" give "Hall • 10:00",
  // while a time alone has no dot. The star is built for every brand but placed only where
  // interest is enabled. It sits on a tile that is itself a link, so its presses are kept from
  // bubbling.
  return (
    <Tile
      className={styles.tile}
      title={name}
      to={path}
      description={
        <>
          {location && <b>{location}</b>}{' '}
          {description && (
            <span className={styles.when}>
              {location && <span className={styles.dot}>• </span>}
              <bdi>{description}</bdi>
            </span>
          )}
        </>
      }
      belowDescription={reactions && <ReactionsSummary {...reactions} />}
      image={<ItemPicture imageId={imageId} title={name} />}
      cornerContent={isInterestEnabled && star}
      preventBubblingForCorner
      actions={getTileActions({
        title: name,
        path,
        reactions,
        onReact: type => toggleReaction(type, event),
        label,
        shareName: 'ShareEvent',
        triggerShareModal,
      })}
    />
  )
}
