import type { Control, UseFormClearErrors } from 'react-hook-form'
import { getRequiredFieldRules } from '@/components/atoms/Form/formHelpers'
import { HookFormInput } from '@/components/atoms/Input/HookFormInput'
import { PasswordInput } from '@/components/atoms/Input/PasswordInput'
import { InputType } from '@/config/constants'
import type { Label } from '@/helpers/hooks/useLabel'

export interface AccountForm {
  email: string
  firstName: string
  lastName: string
  password: string
  confirmPassword: string
}

export const emptyAccount: AccountForm = {
  email: '',
  firstName: '',
  lastName: '',
  password: '',
  confirmPassword: '',
}

interface AccountFieldsProps {
  control: Control<AccountForm>
  clearErrors: UseFormClearErrors<AccountForm>
  label: Label
}

/** What a new account needs besides its e-mail. */
export function AccountFields({ control, clearErrors, label }: AccountFieldsProps) {
  const nameField = (name: 'firstName' | 'lastName', text: string, autocomplete: string) => (
    <HookFormInput
      control={control}
      name={name}
      inputLabel={text}
      autocomplete={autocomplete}
      rules={getRequiredFieldRules(text, label)}
    />
  )
  return (
    <>
      {nameField('firstName', label('First name'), 'given-name')}
      {nameField('lastName', label('Last name'), 'family-name')}
      <PasswordInput
        control={control}
        name="password"
        labelFunc={label}
        inputLabel={label('Password')}
        autocomplete="new-password"
        required
        onFocus={() => clearErrors('confirmPassword')}
      />
      <HookFormInput
        control={control}
        name="confirmPassword"
        inputType={InputType.PASSWORD}
        inputLabel={label('Confirm password')}
        autocomplete="new-password"
        rules={getRequiredFieldRules(label('Confirm password'), label)}
      />
    </>
  )
}
