/*
 * Lays out tiles as an accessible list. `TileList` wraps each child in a `TileListItem`, and
 * `TileListFrame` sends attributes such as `aria-busy` to the outer container, while the list role
 * and the column class go to the element inside it. Callers with several blocks use the frame and
 * the items directly.
 */
import { Children, isValidElement, type HTMLAttributes, type ReactNode } from 'react'
import { classNames } from '@/helpers/classNames'
import styles from './TileList.module.css'
import { TileVariant } from './types'

interface TileListProps extends HTMLAttributes<HTMLDivElement> {
  variant?: TileVariant | undefined
  /** Two columns if there is room. */
  twoTilesColumn?: boolean | undefined
  'data-testid'?: string
}

/**
 * `Children.toArray` drops null, undefined and booleans, so a conditional child leaves no empty
 * list item. It also gives elements a key, while plain text has none and uses its index.
 */
export const TileList = ({ children, ...props }: TileListProps) => (
  <TileListFrame {...props}>
    <div className={styles.tiles}>
      {Children.toArray(children).map((child, index) => (
        <TileListItem key={isValidElement(child) ? child.key : index}>{child}</TileListItem>
      ))}
    </div>
  </TileListFrame>
)

/** The list element, for one or several blocks of tiles. */
export function TileListFrame({
  variant = TileVariant.STANDARD,
  twoTilesColumn = false,
  className,
  'data-testid': testId = 'tile-list',
  children,
  ...attributes
}: TileListProps) {
  return (
    <div
      {...attributes}
      className={classNames(styles.container, variant === TileVariant.STANDARD && styles.sheet, className)}
      data-testid={testId}
    >
      {/* oxlint-disable-next-line jsx-a11y/prefer-tag-over-role -- blocks stand between a list and its items */}
      <div role="list" className={classNames(styles[variant], twoTilesColumn && styles.twoColumns)}>
        {children}
      </div>
    </div>
  )
}

export const TileListItem = ({ children }: { children: ReactNode }) => (
  // oxlint-disable-next-line jsx-a11y/prefer-tag-over-role -- as above
  <div role="listitem" className={styles.item}>
    {children}
  </div>
)
