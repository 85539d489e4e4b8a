import { Skeleton } from '@/components/atoms/Skeleton/Skeleton'
import { classNames } from '@/helpers/classNames'
import styles from './SectionedTilesList.module.css'

/** The place of a section's title while its tiles load. */
export const SectionHeaderSkeleton = ({ isCollapsible = false }: { isCollapsible?: boolean | undefined }) => (
  <div className={classNames(styles.header, styles.awaited, isCollapsible && styles.toggle)}>
    <Skeleton width="8rem" />
  </div>
)
