import type { ReactNode } from 'react'
import styles from './InputRow.module.css'

/** Fields side by side, each with its equal share of the width. */
export const InputRow = ({ children }: { children?: ReactNode }) => (
  <div className={styles.row}>{children}</div>
)
