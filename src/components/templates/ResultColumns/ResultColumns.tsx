import type { ReactNode } from 'react'
import { Column } from '../Column/Column'
import { Container } from '../Container/Container'
import styles from './ResultColumns.module.css'

interface ResultColumnsProps {
  children: ReactNode
  /** Shown beside the message in wide windows. */
  illustration: ReactNode
}

/** The result of a flow: a message and an illustration. */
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
