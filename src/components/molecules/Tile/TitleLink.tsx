import type { MouseEvent, ReactNode } from 'react'
import styles from './Tile.module.css'

/** Leaves clicks to the tile's `onClick`, unless a modifier key opens the link in a new tab or window. */
function leaveToTile(event: MouseEvent) {
  if (event.ctrlKey || event.metaKey || event.shiftKey) event.stopPropagation()
  else event.preventDefault()
}

/** Tells screen readers that the tile is a link. It is not in the tab order, because the tile is. */
export const TitleLink = ({ to, children }: { to: string; children: ReactNode }) => (
  <a href={to} tabIndex={-1} className={styles.link} onClick={leaveToTile}>
    {children}
  </a>
)
