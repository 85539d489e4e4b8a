import type { ReactNode } from 'react'
import styles from './InputRow.module.css'

/** Fields side by side, with equal widths. */
export const InputRow = ({ children }: { children?: ReactNode }) => (
  <div className={styles.row}>{children}</div>
)
