import type { ComponentProps } from 'react'
import styles from './FieldMessage.module.css'

/** The line below a field. Its region is there before it, so that screen readers say what comes while the user types. */
export const FieldMessage = ({ children, ...line }: ComponentProps<'p'>) => (
  <div className={styles.region} aria-live="polite">
    {children && <p {...line}>{children}</p>}
  </div>
)
