import type { ReactNode } from 'react'
import { classNames } from '@/helpers/classNames'
import styles from './SecondaryActions.module.css'

interface SecondaryActionsProps {
  /** At most three; null and false entries count. */
  children?: ReactNode
  className?: string
  'data-testid'?: string
}

const MAX_ACTIONS = 3

/** A bar of buttons of equal width. */
export function SecondaryActions({
  children,
  className,
  'data-testid': testId = 'secondary-actions',
}: SecondaryActionsProps) {
  if (Array.isArray(children) && children.length > MAX_ACTIONS) {
    throw new Error('Component accepts max 3 children')
  }
  return (
    <div className={classNames('inlineContainer', styles.container, className)} data-testid={testId}>
      <div className={styles.bar}>{children}</div>
    </div>
  )
}
