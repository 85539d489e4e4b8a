/*
 * Lays out a form in a card: the children become its fields, and the optional title goes above the
 * card as the page's main heading.
 */
import type { ReactNode } from 'react'
import { Form } from '@/components/atoms/Form/Form'
import { TitleSize, TitleTag } from '@/components/atoms/Title/Title'
import { Card } from '@/components/molecules/Card/Card'
import styles from './FormCard.module.css'

interface FormCardProps {
  /** Shown above the card. */
  title?: string
  onSubmit: () => unknown
  children: ReactNode
}

export function FormCard({ title, onSubmit, children }: FormCardProps) {
  // Without a title, or with an empty one, the card gets no heading at all.
  const overTitle = title ? { tag: TitleTag.H1, size: TitleSize.HEADLINES, children: title } : undefined
  return (
    <Card className={styles.card} overTitle={overTitle}>
      <Form onSubmit={onSubmit}>
        <div className={styles.fields}>{children}</div>
      </Form>
    </Card>
  )
}
