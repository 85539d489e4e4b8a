/*
 * Draws the corner as a real button if it has a handler, and otherwise as a plain box. A handler
 * or isApart keeps its events from the tile; with neither, a click bubbles on to it.
 */
import type { MouseEvent, ReactNode } from 'react'
import { ownControls } from './activation'
import styles from './Tile.module.css'

interface TileCornerProps {
  onClick: ((event: MouseEvent<HTMLElement>) => void) | undefined
  /** Keeps clicks from reaching the tile even without `onClick`. */
  isApart: boolean
  children: ReactNode
  'data-testid': string
}

export function TileCorner({ onClick, isApart, children, 'data-testid': testId }: TileCornerProps) {
  const innerProps = { className: styles.cornerInner, 'data-testid': `${testId}-corner`, children }
  return (
    <div className={styles.corner} {...(onClick || isApart ? ownControls : {})}>
      {onClick ? <button type="button" onClick={onClick} {...innerProps} /> : <div {...innerProps} />}
    </div>
  )
}
