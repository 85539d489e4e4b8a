/*
 * Sets up a form input for an email address, with a pattern rule and, if `required` is passed, a
 * rule for missing values. Both messages come from `labelFunc`. A caller's own `rules` are spread
 * later and so replace these.
 */
import type { FieldPath, FieldValues } from 'react-hook-form'
import { InputType } from '@/config/constants'
import type { Label } from '@/helpers/hooks/useLabel'
import { partId } from '@/helpers/partId'
import { HookFormInput, type HookFormInputProps } from './HookFormInput'

/** A name, "@", and a domain of two labels or more, the last one of at least two characters. */
export const EMAIL_PATTERN = /^[^\s@]+@(?!\.)(?!.*\.\.)[^\s@,]+\.[^\s@.,]{2,}$/

export type LabelledInputProps<
  Values extends FieldValues,
  Name extends FieldPath<Values>,
> = HookFormInputProps<Values, Name> & {
  /**
   * Turns keys into text; without it the keys themselves are shown.
   */
  labelFunc?: Label
}

export function EmailInput<Values extends FieldValues, Name extends FieldPath<Values>>({
  labelFunc: label = key => key,
  'data-testid': testId,
  ...input
}: LabelledInputProps<Values, Name>) {
  // Without an `inputLabel`, the message for a missing value names the field by the text for
  // `Email`.
  const name = input.inputLabel ?? label('Email')
  return (
    <HookFormInput
      inputType={InputType.EMAIL}
      rules={{
        pattern: { value: EMAIL_PATTERN, message: label('Enter a valid email address') },
        ...('required' in input && {
          required: label('Ref: Input required', { replace: { input_name: name } }),
        }),
      }}
      {...input}
      data-testid={partId(testId, 'email')}
    />
  )
}
