import { Skeleton } from '@/components/atoms/Skeleton/Skeleton'
import styles from './SchedulesList.module.css'

/** One bar for each line of a `ScheduleItem`. */
export const SkeletonListItem = () => (
  <li className={styles.item}>
    {['170px', '200px', '280px', '140px'].map(width => (
      <Skeleton key={width} width={width} />
    ))}
  </li>
)
