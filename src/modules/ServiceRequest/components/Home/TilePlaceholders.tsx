import { TileList } from '@/components/molecules/Tile/TileList'
import { TileSkeleton } from '@/components/molecules/Tile/TileSkeleton'
import styles from './Home.module.css'

/** Stand where the requests will be while they are on their way. */
export const TilePlaceholders = ({ count = 10 }) => (
  <TileList aria-busy data-testid="service-requests-loading">
    {Array.from({ length: count }, (_, index) => (
      <TileSkeleton key={index} withoutImage withoutActions className={styles.placeholder} />
    ))}
  </TileList>
)
