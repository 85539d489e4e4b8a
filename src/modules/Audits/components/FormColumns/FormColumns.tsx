/*
 * Arranges a form page: notices and fields in the main column, an illustration beside them, and
 * the submit button in a bar of its own. The form and the button share one submit function, which
 * `useWithFiles` builds from the caller's `onSubmit`.
 */
import type { FormEvent, ReactNode } from 'react'
import { Form } from '@/components/atoms/Form/Form'
import { SubmitButton } from '@/components/atoms/Form/SubmitButton'
import { useWithFiles } from '@/components/molecules/Attachments/pendingFiles'
import { ActionsBar } from '@/components/templates/ActionsBar/ActionsBar'
import { Column } from '@/components/templates/Column/Column'
import { Container } from '@/components/templates/Container/Container'
import type { Label } from '@/helpers/hooks/useLabel'
import styles from './FormColumns.module.css'

interface FormColumnsProps {
  /** Shown above the form. */
  notices: ReactNode
  illustration: ReactNode
  isLoading: boolean
  /**
   * Left out, it counts as true, so a form that doesn't track its validity can still be sent.
   */
  isValidForm?: boolean
  /** The submit handler of React Hook Form. It needs the event only for `preventDefault`. */
  onSubmit: (event?: FormEvent) => Promise<void>
  label: Label
  children: ReactNode
}

export function FormColumns(props: FormColumnsProps) {
  const { notices, illustration, isLoading, isValidForm = true, label, children } = props
  const { isWaiting, runWithFiles: submit } = useWithFiles(props.onSubmit)
  // The button stands outside `Form`, so it needs the handler itself. Waiting for files shows it
  // as loading, but only `isLoading` or an invalid form disables it here.
  return (
    <Container>
      <Column.Main>
        {notices}
        <Form onSubmit={submit}>
          <div className={styles.fields}>{children}</div>
        </Form>
      </Column.Main>
      <Column.Complementary>{illustration}</Column.Complementary>
      <ActionsBar>
        <SubmitButton loading={isLoading || isWaiting} disabled={isLoading || !isValidForm} onClick={submit}>
          {label('Ref: submit')}
        </SubmitButton>
      </ActionsBar>
    </Container>
  )
}
