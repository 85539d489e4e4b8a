import type { MouseEvent, ReactNode } from 'react'
import styles from './Tile.module.css'

/** A press is the tile's to answer, unless it asks for another tab or window. */
function leaveToTile(event: MouseEvent) {
  if (event.ctrlKey || event.metaKey || event.shiftKey) event.stopPropagation()
  else event.preventDefault()
}

/** Says that a tile leads somewhere. The keyboard reaches the tile around it. */
export const TitleLink = ({ to, children }: { to: string; children: ReactNode }) => (
  <a href={to} tabIndex={-1} className={styles.link} onClick={leaveToTile}>
    {children}
  </a>
)
