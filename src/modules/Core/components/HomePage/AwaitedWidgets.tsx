import { TilePlaceholders } from '@/components/molecules/Tile/TilePlaceholders'
import { Widget } from '@/components/molecules/Widget/Widget'
import styles from './AwaitedWidgets.module.css'

const AwaitedWidget = () => (
  <Widget>
    <Widget.Header illustration={null} className={styles.header} />
    <Widget.Body>
      <TilePlaceholders count={3} withoutActions />
    </Widget.Body>
  </Widget>
)

/** Reserves the space of the small widget below the greeting. */
export const AwaitedMiniWidget = () => <div className={styles.small} />

/** Placeholders, until the client knows which widgets the site has. */
export const AwaitedWidgets = () => (
  <>
    <AwaitedWidget />
    <AwaitedWidget />
  </>
)
