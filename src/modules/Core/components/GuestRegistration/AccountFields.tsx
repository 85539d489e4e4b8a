/*
 * Defines the values of the account form and renders its inputs, all bound to the one
 * react-hook-form control that the parent passes in. The e-mail stands apart and is shown on both
 * steps, while the names and passwords come only with the last step of a sign-up.
 */
import type { Control, UseFormClearErrors } from 'react-hook-form'
import { getRequiredFieldRules } from '@/components/atoms/Form/formHelpers'
import { EmailInput } from '@/components/atoms/Input/EmailInput'
import { HookFormInput } from '@/components/atoms/Input/HookFormInput'
import type { Label } from '@/helpers/hooks/useLabel'
import { NewPasswordFields } from '../PasswordFields/NewPasswordFields'

export interface AccountForm {
  email: string
  firstName: string
  lastName: string
  password: string
  confirmPassword: string
}

/**
 * The names must start as empty strings, since hasNames compares them with '' and would take
 * undefined for a begun last step.
 */
export const emptyAccount: AccountForm = {
  email: '',
  firstName: '',
  lastName: '',
  password: '',
  confirmPassword: '',
}

/** Whether the last step of the form has been begun. */
export const hasNames = ({ firstName, lastName }: AccountForm) => firstName !== '' || lastName !== ''

interface FieldsProps {
  control: Control<AccountForm>
  label: Label
}

export const AccountEmail = ({ control, label }: FieldsProps) => (
  <EmailInput
    control={control}
    name="email"
    labelFunc={label}
    inputLabel={label('Email')}
    autocomplete="email"
    required
  />
)

interface AccountFieldsProps extends FieldsProps {
  clearErrors: UseFormClearErrors<AccountForm>
}

/** The fields of a new account, except for its e-mail. */
export function AccountFields({ control, clearErrors, label }: AccountFieldsProps) {
  // A function that is called, not a component: a component declared here would be a new type on
  // each render, so React would remount the inputs and they would lose focus.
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
      <NewPasswordFields control={control} clearErrors={clearErrors} label={label} />
    </>
  )
}
