/*
 * Placeholder for a location tile, with two lines of text and a button, shown during loading.
 */
import { Skeleton } from '@/components/atoms/Skeleton/Skeleton'
import styles from './Locate.module.css'

export const LocateSkeleton = () => (
  <div className={styles.skeleton}>
    <div className={styles.skeletonTexts}>
      <Skeleton width="50%" />
      <Skeleton width="20%" />
    </div>
    <Skeleton className={styles.skeletonButton} />
  </div>
)
