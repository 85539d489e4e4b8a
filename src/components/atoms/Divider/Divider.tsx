/*
 * Draws a single styled element, with a label span inside only when there are children.
 */
import type { ReactNode } from 'react'
import { classNames } from '@/helpers/classNames'
import styles from './Divider.module.css'

interface DividerProps {
  children?: ReactNode
  className?: string
  'data-cy'?: string
  'data-testid'?: string
}

/** A horizontal line, with the label in its middle if there is one. */
export function Divider({
  children,
  className,
  'data-cy': dataCy = 'divider',
  'data-testid': testId = 'divider',
}: DividerProps) {
  // The label's attributes are built from those of the divider: the default `divider` gives
  // `divider-label`, and a caller's own `data-testid` changes both.
  return (
    <div className={classNames(styles.divider, className)} data-cy={dataCy} data-testid={testId}>
      {children && (
        <span className={styles.label} data-cy={`${dataCy}-label`} data-testid={`${testId}-label`}>
          {children}
        </span>
      )}
    </div>
  )
}
