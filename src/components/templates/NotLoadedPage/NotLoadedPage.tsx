import { useContext } from 'react'
import { DataNotLoaded } from '@/components/molecules/DataNotLoaded/DataNotLoaded'
import { PageFrameContext } from './PageFrameContext'
import styles from './NotLoadedPage.module.css'

/** Takes the place of a page whose own file did not come, for instance on a train. */
export function NotLoadedPage({ onRetry }: { onRetry: () => unknown }) {
  const drawFrame = useContext(PageFrameContext)
  return drawFrame(
    <div className={styles.message}>
      <DataNotLoaded onRetry={onRetry} />
    </div>,
  )
}
