/*
 * Fills a `TileList` with `count` skeletons, passing the props that are left over to each of them.
 * The variant goes to both, so that list and tiles match.
 */
import type { ComponentProps } from 'react'
import { TileList } from './TileList'
import { TileSkeleton } from './TileSkeleton'

interface TilePlaceholdersProps extends Omit<ComponentProps<typeof TileSkeleton>, 'data-testid'> {
  count?: number
  twoTilesColumn?: boolean | undefined
  /** The test id of the whole list. */
  'data-testid'?: string
  /**
   * If left out, undefined reaches `TileSkeleton`, whose own default test id then applies.
   */
  tileTestId?: string
}

/** Skeletons for tiles that are loading. */
export const TilePlaceholders = ({
  count = 10,
  twoTilesColumn,
  'data-testid': testId = 'tile-placeholders',
  tileTestId,
  ...tile
}: TilePlaceholdersProps) => (
  <TileList aria-busy variant={tile.variant} twoTilesColumn={twoTilesColumn} data-testid={testId}>
    {Array.from({ length: count }, (_, index) => (
      <TileSkeleton key={index} {...tile} data-testid={tileTestId} />
    ))}
  </TileList>
)
