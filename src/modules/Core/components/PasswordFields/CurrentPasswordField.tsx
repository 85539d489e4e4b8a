/*
 * Binds a masked, required input to the "password" field of whichever form supplies the control.
 * The cast to FieldPath silences the type check, as a generic Values isn't known to have that
 * field, so the calling form has to declare it itself.
 */
import type { Control, FieldPath, FieldValues } from 'react-hook-form'
import { getRequiredFieldRules } from '@/components/atoms/Form/formHelpers'
import { HookFormInput } from '@/components/atoms/Input/HookFormInput'
import { InputType } from '@/config/constants'
import type { Label } from '@/helpers/hooks/useLabel'

interface CurrentPasswordFieldProps<Values extends FieldValues> {
  control: Control<Values>
  label: Label
}

/** The form's field "password", for an existing password. */
export function CurrentPasswordField<Values extends FieldValues>({
  control,
  label,
}: CurrentPasswordFieldProps<Values>) {
  // One capitalized text serves as the input's label and for the required rule, so both name the
  // field alike.
  const name = label('Password', { textTransform: 'capitalize' })
  return (
    <HookFormInput
      control={control}
      name={'password' as FieldPath<Values>}
      inputType={InputType.PASSWORD}
      inputLabel={name}
      title={label('Ref: Password field title')}
      placeholder="********"
      autocomplete="current-password"
      rules={getRequiredFieldRules(name, label)}
    />
  )
}
