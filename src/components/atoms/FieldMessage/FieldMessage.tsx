import type { ComponentProps } from 'react'
import styles from './FieldMessage.module.css'

/**
 * The message below a field. The live region is there before it has a message, because screen readers announce only
 * changes in an existing one.
 */
export const FieldMessage = ({ children, ...line }: ComponentProps<'p'>) => (
  <div className={styles.region} aria-live="polite">
    {children && <p {...line}>{children}</p>}
  </div>
)
