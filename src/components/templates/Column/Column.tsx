/*
 * Provides the columns that pages are composed of. The three named columns wrap `Column` and add a
 * class; the side ones also become an `aside`.
 */
import type { ReactNode } from 'react'
import { classNames } from '@/helpers/classNames'
import styles from './Column.module.css'

interface ColumnProps {
  children?: ReactNode
  className?: string
  element?: 'div' | 'section' | 'aside'
  'data-testid'?: string
}

export function Column({
  children,
  className,
  element: Element = 'section',
  'data-testid': testId = 'column',
}: ColumnProps) {
  return (
    <Element className={classNames(styles.column, className)} data-testid={testId}>
      {children}
    </Element>
  )
}

type NamedColumnProps = Omit<ColumnProps, 'element'>

function MainColumn({ className, ...props }: NamedColumnProps) {
  return <Column {...props} className={classNames(styles.flex, className)} />
}

function SideColumn({ className, ...props }: NamedColumnProps) {
  return <Column {...props} element="aside" className={classNames(styles.fix, className)} />
}

/**
 * Builds on `SideColumn`, so it carries the side column's class as well as its own and is an
 * `aside` too.
 */
function ComplementaryColumn({ className, ...props }: NamedColumnProps) {
  return <SideColumn {...props} className={classNames(styles.complementary, className)} />
}

// `Container` recognises its columns by the last three names, so a change here has to be made
// there too.
Column.displayName = 'Column'
MainColumn.displayName = 'Column.Main'
SideColumn.displayName = 'Column.Side'
ComplementaryColumn.displayName = 'Column.Complementary'

Column.Main = MainColumn
Column.Side = SideColumn
Column.Complementary = ComplementaryColumn
