/*
 * Wraps HookFormInput as a phone field that checks its text against PHONE_PATTERN. The caller's
 * props are spread after the built-in rules, so a rules prop from the caller replaces the pattern
 * and the required rule as a whole instead of adding to them.
 */
import type { FieldPath, FieldValues } from 'react-hook-form'
import { InputType } from '@/config/constants'
import { partId } from '@/helpers/partId'
import type { LabelledInputProps } from './EmailInput'
import { HookFormInput } from './HookFormInput'

/** At least six digits, with the usual separators between them. */
export const PHONE_PATTERN = /^(?=\D*\d\D*\d\D*\d\D*\d\D*\d\D*\d)[\d #$%&()*+.-]+$/

export function PhoneInput<Values extends FieldValues, Name extends FieldPath<Values>>({
  labelFunc: label = key => key,
  'data-testid': testId,
  ...input
}: LabelledInputProps<Values, Name>) {
  // Fills the input_name placeholder of the required message, with the translated "Phone" where
  // the field has no label.
  const name = input.inputLabel ?? label('Phone')
  return (
    <HookFormInput
      inputType={InputType.TEL}
      rules={{
        pattern: { value: PHONE_PATTERN, message: label('Enter a valid phone number') },
        ...('required' in input && {
          required: label('Ref: Input required', { replace: { input_name: name } }),
        }),
      }}
      {...input}
      data-testid={partId(testId, 'phone')}
    />
  )
}
