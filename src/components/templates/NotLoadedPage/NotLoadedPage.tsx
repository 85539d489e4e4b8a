import { DataNotLoaded } from '@/components/molecules/DataNotLoaded/DataNotLoaded'
import styles from './NotLoadedPage.module.css'

/** Takes the place of a page whose own file did not come, for instance on a train. */
export const NotLoadedPage = ({ onRetry }: { onRetry: () => unknown }) => (
  <div className={styles.page}>
    <DataNotLoaded onRetry={onRetry} />
  </div>
)
