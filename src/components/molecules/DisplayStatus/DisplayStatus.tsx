/*
 * Shows a status with an optional icon in front of it. Both are React nodes, so plain text and
 * markup work alike, and the test attributes have defaults that a caller can replace.
 */
import type { ReactNode } from 'react'
import { classNames } from '@/helpers/classNames'
import styles from './DisplayStatus.module.css'

interface DisplayStatusProps {
  icon?: ReactNode
  status: ReactNode
  /** Additional class names, for example for the colour of the status. */
  inheritStyle?: string
  'data-cy'?: string
  'data-testid'?: string
}

export function DisplayStatus({
  icon,
  status,
  inheritStyle,
  'data-cy': dataCy = 'display-status',
  'data-testid': testId = 'display-status',
}: DisplayStatusProps) {
  return (
    <div className={classNames(styles.status, inheritStyle)} data-cy={dataCy} data-testid={testId}>
      {icon}
      <span>{status}</span>
    </div>
  )
}
