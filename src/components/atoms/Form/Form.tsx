import type { FormEvent, ReactNode } from 'react'
import { useFormRun } from '@/helpers/hooks/useSingleRun'

interface FormProps {
  children?: ReactNode
  /** If it returns a promise, the form can't be submitted again until that settles. */
  onSubmit?: (event: FormEvent<HTMLFormElement>) => unknown
  noValidate?: boolean
  'data-cy'?: string
  'data-testid'?: string
}

export function Form({
  children,
  onSubmit,
  noValidate = true,
  'data-cy': dataCy = 'form',
  'data-testid': testId = 'form',
}: FormProps) {
  const { run } = useFormRun(onSubmit)
  return (
    <form
      onSubmit={event => {
        event.preventDefault()
        run(() => onSubmit?.(event))
      }}
      noValidate={noValidate}
      data-cy={dataCy}
      data-testid={testId}
    >
      {children}
      {/* Lets Enter submit a form whose button is outside of it. */}
      <input type="submit" hidden data-testid={`${testId}-submit`} />
    </form>
  )
}
