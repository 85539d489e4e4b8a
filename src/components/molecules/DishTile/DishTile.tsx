/*
 * Shows a dish as a tile, with its description and price together in the tile's description. The
 * remaining props, such as the image and the target, are passed on to the tile unchanged.
 */
import type { ReactNode } from 'react'
import { Tile } from '@/components/molecules/Tile/Tile'
import type { TileVariant } from '@/components/molecules/Tile/types'
import styles from './DishTile.module.css'

interface DishTileProps {
  name: string
  description: string
  /** Formatted, with its currency. */
  price: string
  image: ReactNode
  variant?: TileVariant
  to: string
}

export const DishTile = ({ name, description, price, ...tile }: DishTileProps) => (
  <Tile
    {...tile}
    title={name}
    description={
      <>
        <span className={styles.description}>{description}</span>
        <strong className={styles.price}>{price}</strong>
      </>
    }
  />
)
