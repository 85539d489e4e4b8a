/*
 * Decides which sections the location list has and which tiles each of them takes. The user's own
 * places come first, each with a filter that returns a fixed tile, while the level sections pick
 * from the tiles they are given.
 */
import type { ReactNode } from 'react'
import { AisleIcon } from '@/assets/icons/legacy/AisleIcon'
import { BuildingIcon } from '@/assets/icons/legacy/BuildingIcon'
import { FloorIcon } from '@/assets/icons/legacy/FloorIcon'
import { RoomIcon } from '@/assets/icons/legacy/RoomIcon'
import type { Label } from '@/helpers/hooks/useLabel'
import type { OfferedLocation, LocationTile } from './renderLocationItem'

interface LocationSection {
  id: number
  key: number
  title: string
  icon?: ReactNode
  filter: (tiles: LocationTile[]) => LocationTile[]
}

const BUILDINGS = { id: 1, titleKey: 'Ref: Building', icon: <BuildingIcon /> }
const INSIDE_BUILDINGS = [
  { id: 2, titleKey: 'Ref: Floor', icon: <FloorIcon /> },
  { id: 3, titleKey: 'Ref: Aisle', icon: <AisleIcon /> },
  { id: 4, titleKey: 'Ref: Room', icon: <RoomIcon /> },
]
/**
 * These ids lie above the four levels, so they can't clash with a level's section.
 */
const SELECTED = 5
const PREFERRED = 6

/** The chosen and the preferred location, then a section for each level, whose id is the level's number. */
export function renderLocationSections(
  label: Label,
  selected: LocationTile | undefined,
  preferred: LocationTile | undefined,
  searchText: string,
  browsePath: OfferedLocation[],
): LocationSection[] {
  const isAtTop = browsePath.length === 0
  const apart = [selected?.id, preferred?.id]

  const createOwnSection = (id: number, titleKey: string, tile: LocationTile) => ({
    id,
    key: id,
    title: label(titleKey),
    // Ignores the listed tiles, so the place shows even when a search doesn't find it.
    filter: () => [tile],
  })
  // At the top without a search, the listed locations are all of level 1, so further sections
  // would stay empty.
  const levels = isAtTop && !searchText ? [BUILDINGS] : [BUILDINGS, ...INSIDE_BUILDINGS]
  return [
    ...(selected ? [createOwnSection(SELECTED, 'Ref: Selected Location', selected)] : []),
    ...(preferred && isAtTop ? [createOwnSection(PREFERRED, 'Ref: Preferred Location', preferred)] : []),
    ...levels.map(({ id, titleKey, icon }) => ({
      id,
      key: id,
      title: label(titleKey),
      icon,
      // A tile of level 3 lands in the aisle section; one without a level lands in none of these.
      filter: (tiles: LocationTile[]) => tiles.filter(tile => tile.level === id && !apart.includes(tile.id)),
    })),
  ]
}
