import type { HTMLAttributes } from 'react'
import { Skeleton, SkeletonSquare } from '@/components/atoms/Skeleton/Skeleton'
import { classNames } from '@/helpers/classNames'
import styles from './Tile.module.css'
import { TileVariant } from './types'

interface TileSkeletonProps extends HTMLAttributes<HTMLDivElement> {
  variant?: TileVariant
  withoutImage?: boolean
  /**
   * Matters only while `withoutChildren` is true, because children take the place of the actions.
   */
  withoutActions?: boolean
  withoutChildren?: boolean
  /** The number of text lines, the title included. */
  lines?: number
  'data-testid'?: string
}

export function TileSkeleton({
  variant = TileVariant.STANDARD,
  withoutImage = false,
  withoutActions = false,
  withoutChildren = true,
  lines = 2,
  className,
  'data-testid': testId = 'tile-skeleton',
  ...attributes
}: TileSkeletonProps) {
  // The title line is drawn in any case and `lines - 1` more follow: 2 gives one of 50% and one of
  // 75%. With 0 the length is -1, which `Array.from` treats as 0, so the title remains.
  return (
    <div className={styles.container}>
      <div
        {...attributes}
        className={classNames(
          styles.tile,
          styles[variant],
          !withoutImage && styles.withImage,
          !withoutChildren && styles.withChildren,
          className,
        )}
        data-testid={testId}
      >
        {!withoutImage && (
          <div className={styles.image}>
            <SkeletonSquare />
          </div>
        )}
        <div className={classNames(styles.details, styles.skeletonLines)}>
          <Skeleton width="50%" />
          {Array.from({ length: lines - 1 }, (_, index) => (
            <Skeleton key={index} width="75%" />
          ))}
        </div>
        {withoutChildren && !withoutActions && (
          <div className={classNames(styles.actions, styles.skeletonActions)}>
            <SkeletonSquare width="1.5rem" />
            <SkeletonSquare width="1.5rem" />
          </div>
        )}
        {!withoutChildren && (
          <div className={styles.children}>
            <Skeleton width="75px" />
          </div>
        )}
      </div>
    </div>
  )
}
