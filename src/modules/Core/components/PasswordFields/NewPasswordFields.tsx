/*
 * Renders a pair of required password inputs for a form that declares both field names; the casts
 * keep the compiler from checking this. The inputs are not compared here: the form does so on
 * submit and puts a mismatch error on the confirmation field.
 */
import type { Control, FieldPath, FieldValues, UseFormClearErrors } from 'react-hook-form'
import { getRequiredFieldRules } from '@/components/atoms/Form/formHelpers'
import { HookFormInput } from '@/components/atoms/Input/HookFormInput'
import { PasswordInput } from '@/components/atoms/Input/PasswordInput'
import { InputType } from '@/config/constants'
import type { Label } from '@/helpers/hooks/useLabel'

interface NewPasswordFieldsProps<Values extends FieldValues> {
  control: Control<Values>
  clearErrors: UseFormClearErrors<Values>
  label: Label
}

/** The form's fields "password" and "confirmPassword", for a new password. */
export function NewPasswordFields<Values extends FieldValues>({
  control,
  clearErrors,
  label,
}: NewPasswordFieldsProps<Values>) {
  const confirmation = 'confirmPassword' as FieldPath<Values>
  // A mismatch error sits on the confirmation, but the user may correct the first input.
  // Validating that one doesn't touch the other field's error, so focus and typing in the first
  // input clear it explicitly.
  const clearMismatch = () => clearErrors(confirmation)
  return (
    <>
      <PasswordInput
        control={control}
        name={'password' as FieldPath<Values>}
        labelFunc={label}
        inputLabel={label('Password')}
        autocomplete="new-password"
        rules={getRequiredFieldRules(label('Password'), label)}
        onFocus={clearMismatch}
        onInputChange={clearMismatch}
      />
      <HookFormInput
        control={control}
        name={confirmation}
        inputType={InputType.PASSWORD}
        inputLabel={label('Confirm password')}
        autocomplete="new-password"
        rules={getRequiredFieldRules(label('Confirm password'), label)}
      />
    </>
  )
}
