import { useContext } from 'react'
import { DataNotLoaded } from '@/components/molecules/DataNotLoaded/DataNotLoaded'
import { PageFrameContext } from './PageFrameContext'
import styles from './NotLoadedPage.module.css'

/** Shown instead of a page whose chunk failed to load, for example because of a bad connection. */
export function NotLoadedPage({ onRetry }: { onRetry: () => unknown }) {
  const { drawPageFrame } = useContext(PageFrameContext)
  return drawPageFrame(
    <div className={styles.message}>
      <DataNotLoaded onRetry={onRetry} />
    </div>,
  )
}
