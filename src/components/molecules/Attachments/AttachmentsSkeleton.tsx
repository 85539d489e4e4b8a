import type { ReactNode } from 'react'
import { SkeletonSquare } from '@/components/atoms/Skeleton/Skeleton'
import tile from './Attachment.module.css'
import styles from './Attachments.module.css'

/** A skeleton for attachments that are loading, above the given button. */
export const AttachmentsSkeleton = ({ children }: { children: ReactNode }) => (
  <div className={styles.attachments} aria-busy>
    <div className={styles.tiles}>
      <div className={tile.tile}>
        <SkeletonSquare />
        <div className={`bodySDefault ${tile.name}`}>&nbsp;</div>
        <div className="captionDefault">&nbsp;</div>
      </div>
    </div>
    {children}
  </div>
)
