/*
 * Shows locations as tiles, grouped into sections. renderLocationItem turns each location into a
 * tile, and renderLocationSections then decides which section takes it. Choosing and opening are
 * passed up through `onChoose` and `browse`, so the list keeps no state of its own. While loading,
 * two skeletons stand in for the tiles.
 */
import { LocationOffIcon } from '@/assets/icons/legacy/LocationOffIcon'
import { Button, ButtonLook } from '@/components/atoms/Button/Button'
import { ContentList } from '@/components/molecules/ContentList/ContentList'
import { Tile } from '@/components/molecules/Tile/Tile'
import { TileList } from '@/components/molecules/Tile/TileList'
import { useGetAccountUserContextQuery } from '@/modules/Core/api/account/userContextApi'
import { useSite } from '@/modules/Core/hooks/useSite'
import { useServiceRequestSetupOptionValue } from '../../hooks/useServiceRequestSetupOption'
import { useServiceRequestTranslation } from '../../hooks/useServiceRequestTranslation'
import type { LocationItem } from '../../types/location'
import type { RequestLocation } from '../../types/serviceRequestForm'
import { LocateSkeleton } from './LocateSkeleton'
import { type OfferedLocation, renderLocationItem } from './renderLocationItem'
import { renderLocationSections } from './renderLocationSections'

interface LocationListProps {
  shownLocations: LocationItem[]
  searchText: string
  /**
   * The opened locations, outermost first. Empty means that the user is at the top of the tree.
   */
  browsePath: OfferedLocation[]
  browse: (location: OfferedLocation) => void
  myLocation?: RequestLocation
  isLoading: boolean
  /** Set after a failure. */
  onRetry?: () => unknown
  onChoose: (location: RequestLocation) => void
}

/**
 * Fallback for the lowest selectable level, equal to the id of the aisle section.
 */
const AISLE = 3
const LIST_CONFIG = { disableInfiniteScroll: true, collapsibleSections: true, displaySectionItemNumber: true }

function useLowestSelectableLevel() {
  // "2" gives 2. A missing option becomes an empty text, which parses to NaN and so leads to the
  // fallback of 3. A parsed 0 is kept, as only NaN is replaced.
  const level = Number.parseInt(
    useServiceRequestSetupOptionValue('allowLocationSelectionFromLevel').value ?? '',
    10,
  )
  return Number.isNaN(level) ? AISLE : level
}

/** The account's preferred location, unless it belongs to another site. */
function usePreferredLocation() {
  // A preferred location that names no site is kept, as there is nothing to compare with this id.
  const siteId = useSite()?.id
  const { data: account } = useGetAccountUserContextQuery({})
  const { preferredLocation } = account ?? {}
  const isElsewhere = preferredLocation?.site && preferredLocation.site.id !== siteId
  return isElsewhere ? undefined : preferredLocation
}

export function LocationList(props: LocationListProps) {
  const { shownLocations, searchText, browsePath, browse, myLocation, isLoading, onRetry, onChoose } = props
  const label = useServiceRequestTranslation('Locate')
  const lowestLevel = useLowestSelectableLevel()
  const preferredLocation = usePreferredLocation()
  // The innermost opened location. Its own tile can still appear as the selected one, and then its
  // browse button is disabled because its children are already listed.
  const parentId = browsePath.at(-1)?.id

  const toTile = (location: OfferedLocation, isAlwaysSelectable = false) =>
    renderLocationItem(
      location,
      lowestLevel,
      onChoose,
      browse,
      label,
      isAlwaysSelectable,
      location.id === parentId,
    )
  // A typed place has no id and so gets no tile. The user's own places are selectable whatever
  // their level, as they may lack the details that the level check needs.
  const selected = myLocation && 'id' in myLocation ? toTile(myLocation, true) : undefined
  const preferred = preferredLocation ? toTile(preferredLocation, true) : undefined
  return (
    <div className="withListSheets">
      <ContentList
        items={shownLocations.map(location => toTile(location))}
        sections={renderLocationSections(label, selected, preferred, searchText, browsePath)}
        itemRenderer={({ id, title, belowTitle, actions, onClick }) => (
          <Tile
            title={title}
            belowTitle={belowTitle === title ? undefined : belowTitle}
            actions={actions}
            actionsWithLabel
            onClick={onClick}
            data-testid={`locate-${id}`}
          />
        )}
        config={LIST_CONFIG}
        isLoading={isLoading}
        noResults={{
          icon: <LocationOffIcon />,
          title: label('Ref: No results'),
          button: onRetry && (
            <Button look={ButtonLook.SECONDARY} onClick={onRetry}>
              {label('retry', { textTransform: 'capitalize' })}
            </Button>
          ),
        }}
      />
      {isLoading && (
        <TileList aria-busy>
          <LocateSkeleton />
          <LocateSkeleton />
        </TileList>
      )}
    </div>
  )
}
