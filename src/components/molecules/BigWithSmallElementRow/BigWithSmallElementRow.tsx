import type { ReactNode } from 'react'
import styles from './BigWithSmallElementRow.module.css'

/** A row whose first element fills the width that the others leave. */
export const BigWithSmallElementRow = ({ children }: { children?: ReactNode }) => (
  <div className={styles.row}>{children}</div>
)
