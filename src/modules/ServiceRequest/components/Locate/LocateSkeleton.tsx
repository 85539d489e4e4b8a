import { Skeleton } from '@/components/atoms/Skeleton/Skeleton'
import { Card } from '@/components/molecules/Card/Card'
import styles from './Locate.module.css'

/** Holds the place of locations that are still loading. */
export const LocateSkeleton = () => (
  <Card>
    <div className={styles.skeleton}>
      <div className={styles.skeletonTexts}>
        <Skeleton width="50%" />
        <Skeleton width="20%" />
      </div>
      <Skeleton width="50%" className={styles.skeletonButton} />
    </div>
  </Card>
)
