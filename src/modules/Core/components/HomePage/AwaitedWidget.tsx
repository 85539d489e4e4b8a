import { TilePlaceholders } from '@/components/molecules/Tile/TilePlaceholders'
import { Widget } from '@/components/molecules/Widget/Widget'
import styles from './HomePage.module.css'

/** A placeholder, until the client knows which widgets the site has. */
export const AwaitedWidget = () => (
  <Widget className={styles.awaited}>
    <Widget.Header illustration={null}>
      <div className={styles.title} />
    </Widget.Header>
    <Widget.Body>
      <TilePlaceholders count={3} withoutActions withoutImage />
    </Widget.Body>
  </Widget>
)
