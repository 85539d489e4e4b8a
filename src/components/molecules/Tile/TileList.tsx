import { Children, isValidElement, type HTMLAttributes } from 'react'
import { classNames } from '@/helpers/classNames'
import styles from './TileList.module.css'
import { TileVariant } from './types'

interface TileListProps extends HTMLAttributes<HTMLDivElement> {
  variant?: TileVariant | undefined
  /** Two tiles beside each other where there is room. */
  twoTilesColumn?: boolean | undefined
  'data-testid'?: string
}

export function TileList({
  variant = TileVariant.STANDARD,
  twoTilesColumn = false,
  className,
  'data-testid': testId = 'tile-list',
  children,
  ...attributes
}: TileListProps) {
  return (
    <div {...attributes} className={classNames(styles.container, className)} data-testid={testId}>
      <ul className={classNames(styles.list, styles[variant], twoTilesColumn && styles.twoColumns)}>
        {Children.toArray(children).map((child, index) => (
          <li key={isValidElement(child) ? child.key : index} className={styles.item}>
            {child}
          </li>
        ))}
      </ul>
    </div>
  )
}
