/*
 * Draws the children of a tile below an optional line with a text and a former text struck
 * through. Only the children are wrapped in ownControls, so a click on that line still counts as
 * one on the tile.
 */
import type { ReactNode } from 'react'
import { classNames } from '@/helpers/classNames'
import { ownControls } from './activation'
import styles from './Tile.module.css'

interface TileChildrenProps {
  text: ReactNode
  formerText: ReactNode
  isFullHeight: boolean
  children: ReactNode
  'data-testid': string
}

export function TileChildren(props: TileChildrenProps) {
  const { text, formerText, isFullHeight, children, 'data-testid': testId } = props
  return (
    <div
      className={classNames(styles.children, isFullHeight && styles.fullHeight)}
      data-testid={`${testId}-children`}
    >
      {(text || formerText) && (
        <div className={styles.childText}>
          {text && <span>{text}</span>}
          {formerText && <s className={styles.formerText}>{formerText}</s>}
        </div>
      )}
      <div className={styles.childContent} {...ownControls}>
        {children}
      </div>
    </div>
  )
}
