/*
 * Draws grey placeholders in place of a section. It uses the same style classes as the real
 * section and its links, so that the layout shifts little when the entries arrive. Collapsed, only
 * the icon squares remain.
 */
import { Skeleton, SkeletonSquare } from '@/components/atoms/Skeleton/Skeleton'
import styles from './SideBar.module.css'

interface SideBarSectionSkeletonProps {
  itemCount: number
  isCollapsed: boolean
  hasTitle?: boolean
}

/** Shown while the section's icons are loading. */
export function SideBarSectionSkeleton({ itemCount, isCollapsed, hasTitle }: SideBarSectionSkeletonProps) {
  // The index is enough as a key, because the placeholders are identical and hold no state.
  return (
    <div className={styles.section}>
      {hasTitle && !isCollapsed && (
        <p className={styles.sectionTitle}>
          <Skeleton width="10.625rem" />
        </p>
      )}
      {Array.from({ length: itemCount }, (_, index) => (
        <div key={index} className={styles.link}>
          <span className={styles.linkContent}>
            <SkeletonSquare width="1.25rem" />
            {!isCollapsed && <Skeleton width="8.125rem" />}
          </span>
        </div>
      ))}
    </div>
  )
}
