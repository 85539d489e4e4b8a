import type { ReactNode } from 'react'
import { Column } from '../Column/Column'
import { Container } from '../Container/Container'
import styles from './ResultColumns.module.css'

interface ResultColumnsProps {
  children: ReactNode
  /** Stands beside the message on wide windows. */
  illustration: ReactNode
}

/** How a flow ended, in words and a picture. */
export function ResultColumns({ children, illustration }: ResultColumnsProps) {
  return (
    <Container.Centered>
      <Column.Main>
        <div className={styles.message}>{children}</div>
      </Column.Main>
      <Column.Complementary>
        <div className={styles.picture}>{illustration}</div>
      </Column.Complementary>
    </Container.Centered>
  )
}
