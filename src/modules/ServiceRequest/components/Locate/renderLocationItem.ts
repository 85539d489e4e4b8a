import { ChevronRightIcon } from '@/assets/icons/legacy/ChevronRightIcon'
import { FileTreeIcon } from '@/assets/icons/legacy/FileTreeIcon'
import { ButtonLook } from '@/components/atoms/Button/Button'
import type { TileAction } from '@/components/molecules/Tile/types'
import { Size } from '@/config/constants'
import type { Label } from '@/helpers/hooks/useLabel'
import type { LocationItem } from '../../types/location'

/** A listed location, or the account's preferred one, which has fewer details. */
export type OfferedLocation = Pick<LocationItem, 'id' | 'name'> & Partial<LocationItem>

export interface LocationTile {
  id: string
  title: string
  belowTitle: string
  level?: number
  actions: TileAction[]
  /** Called for a press outside the buttons. */
  onClick?: () => void
}

/** The title without its first part, which is the location's own name. */
const getWhereabouts = ({ title = '' }: OfferedLocation) => title.slice(title.indexOf(',') + 1)

/**
 * A tile for a location, which can be chosen or opened. In the tree above the lowest selectable level, a
 * location can only be chosen if it has no children or is always selectable. The location whose children are
 * shown can't be opened.
 */
export function renderLocationItem(
  location: OfferedLocation,
  lowestSelectableLevel: number,
  choose: (location: OfferedLocation) => void,
  browse: (location: OfferedLocation) => void,
  label: Label,
  isAlwaysSelectable = false,
  isCurrentParent = false,
): LocationTile {
  const { id, name, level, hasChildren } = location
  const isDeepEnough = Boolean(level && (level >= lowestSelectableLevel || !hasChildren))
  const isSelectable = isAlwaysSelectable || isDeepEnough
  const onSelect = () => choose(location)
  const onBrowse = () => browse(location)

  const createAction = (textKey: string, action: Partial<TileAction>): TileAction => ({
    name: label(textKey),
    otherNames: [label('Ref: Select'), label('Ref: Navigate')],
    srOnlyText: ` ${name}`,
    size: Size.SMALL,
    ...action,
  })
  const select = createAction('Ref: Select', {
    look: ButtonLook.PRIMARY,
    suffix: ChevronRightIcon,
    onClick: onSelect,
    'data-testid': `location-item-primary-action-${id}`,
  })
  const navigate = createAction('Ref: Navigate', {
    look: ButtonLook.SECONDARY,
    suffix: FileTreeIcon,
    disabled: isCurrentParent,
    onClick: onBrowse,
    'data-testid': `location-item-secondary-action-${id}`,
  })
  return {
    id,
    title: name,
    belowTitle: getWhereabouts(location),
    level,
    actions: [...(isSelectable ? [select] : []), ...(hasChildren ? [navigate] : [])],
    onClick: isSelectable ? onSelect : hasChildren ? onBrowse : undefined,
  }
}
