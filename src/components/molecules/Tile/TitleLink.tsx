import type { MouseEvent, ReactNode } from 'react'
import styles from './Tile.module.css'
import { isForOtherTab } from './leadOn'

interface TitleLinkProps {
  to: string
  onOpen?: (() => void) | undefined
  children: ReactNode
}

/**
 * Makes a tile, or a table's row, a link for screen readers and for the browser, which opens it in other tabs. It covers
 * the tile, apart from its controls, and leaves plain presses to it. It is not in the tab order, because the tile is.
 */
export function TitleLink({ to, onOpen, children }: TitleLinkProps) {
  function press(event: MouseEvent) {
    if (!isForOtherTab(event)) return
    event.stopPropagation()
    onOpen?.()
  }
  const pressWheel = (event: MouseEvent) => event.button === 1 && onOpen?.()
  return (
    <a href={to} tabIndex={-1} className={styles.link} onClick={press} onAuxClick={pressWheel}>
      {children}
    </a>
  )
}
