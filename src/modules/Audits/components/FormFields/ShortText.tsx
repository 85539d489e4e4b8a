import type { FieldPath, FieldValues, RegisterOptions } from 'react-hook-form'
import { HookFormTextarea } from '@/components/atoms/HookFormTextarea/HookFormTextarea'
import type { FormFieldProps } from '@/components/atoms/Input/HookFormInput'
import type { Label } from '@/helpers/hooks/useLabel'

const MAX_LENGTH = 100

interface ShortTextProps<Values extends FieldValues, Name extends FieldPath<Values>> extends Pick<
  FormFieldProps<Values, Name>,
  'control' | 'name'
> {
  /** The text key of the field's name. */
  text: string
  /** The message for an empty field. Without it the field is optional. */
  missingMessage?: string
  disabled?: boolean
  label: Label
}

/** One line of text. If it is too long, the field shows an error, but doesn't cut it. */
export function ShortText<Values extends FieldValues, Name extends FieldPath<Values>>({
  control,
  name,
  text,
  missingMessage,
  disabled,
  label,
}: ShortTextProps<Values, Name>) {
  const rules: Pick<RegisterOptions<Values, Name>, 'required' | 'maxLength'> = {
    required: missingMessage,
    maxLength: { value: MAX_LENGTH, message: label('Ref: Audit field length error') },
  }
  return (
    <HookFormTextarea
      control={control}
      name={name}
      label={label(text)}
      rules={disabled ? undefined : rules}
      required={Boolean(missingMessage)}
      disabled={disabled}
      rows={1}
      maxlength={MAX_LENGTH}
    />
  )
}
