import type { HTMLAttributes } from 'react'
import { Skeleton, SkeletonSquare } from '@/components/atoms/Skeleton/Skeleton'
import { classNames } from '@/helpers/classNames'
import styles from './Tile.module.css'
import { TileVariant } from './types'

interface TileSkeletonProps extends HTMLAttributes<HTMLDivElement> {
  variant?: TileVariant
  withoutImage?: boolean
  withoutActions?: boolean
  withoutChildren?: boolean
  /** Reserves space for a tag, such as a status. */
  withTag?: boolean
  'data-testid'?: string
}

export function TileSkeleton({
  variant = TileVariant.STANDARD,
  withoutImage = false,
  withoutActions = false,
  withoutChildren = true,
  withTag = false,
  className,
  'data-testid': testId = 'tile-skeleton',
  ...attributes
}: TileSkeletonProps) {
  return (
    <div className={styles.container}>
      <div
        {...attributes}
        className={classNames(
          styles.tile,
          styles[variant],
          !withoutImage && styles.withImage,
          !withoutChildren && styles.withChildren,
          withTag && styles.skeletonWithTag,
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
          <Skeleton width="75%" />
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
