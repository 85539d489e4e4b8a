/*
 * Stands in for the event list while it loads, with rows shaped like tiles: a picture, three lines
 * of text and a corner.
 */
import { Skeleton, SkeletonSquare } from '@/components/atoms/Skeleton/Skeleton'
import { TileList } from '@/components/molecules/Tile/TileList'
import styles from './EventSkeleton.module.css'

/**
 * A fixed number of rows that never change places, so the index will do as key.
 */
const COUNT = 5

export const EventListSkeleton = () => (
  <TileList aria-busy data-testid="event-list-skeleton">
    {Array.from({ length: COUNT }, (_, index) => (
      <div key={index} className={styles.row}>
        <SkeletonSquare width="72px" />
        <div className={styles.texts}>
          <Skeleton width="25%" />
          <Skeleton width="80%" />
          <Skeleton width="70%" />
        </div>
        <Skeleton width="20px" />
      </div>
    ))}
  </TileList>
)
