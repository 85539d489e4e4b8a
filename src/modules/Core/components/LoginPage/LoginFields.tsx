/*
 * Lays out the fields of the login form: the e-mail at both steps, the password at the second, and
 * the help below them. Values live in the `form` object of `useLogin`, which also handles the
 * submission.
 */
import type { UseFormReturn } from 'react-hook-form'
import { EmailInput } from '@/components/atoms/Input/EmailInput'
import { useCoreTranslation } from '../../hooks/useCoreTranslation'
import { FormCard } from '../FormCard/FormCard'
import { CurrentPasswordField } from '../PasswordFields/CurrentPasswordField'
import { LoginHelp } from './LoginHelp'
import { LOCATION_FIELD, type LoginForm } from './useLogin'

interface LoginFieldsProps {
  form: UseFormReturn<LoginForm>
  isPasswordStep: boolean
  /**
   * Runs on input in the e-mail field, so that the parent can go back to the first step and drop
   * the password.
   */
  onEmailChange: (email: string) => void
  onSubmit: () => Promise<void>
}

export function LoginFields({ form, isPasswordStep, onEmailChange, onSubmit }: LoginFieldsProps) {
  const label = useCoreTranslation('LoginPage')
  // The hidden input is not registered with the form: `useLogin` reads its value from the page by
  // its id when the password is sent.
  return (
    <FormCard onSubmit={onSubmit}>
      <input type="hidden" id={LOCATION_FIELD} name={LOCATION_FIELD} />
      <EmailInput
        control={form.control}
        name="login"
        labelFunc={label}
        inputLabel={label('Email', { textTransform: 'capitalize' })}
        placeholder={label('Ref: Email field placeholder')}
        autocomplete="email"
        required
        onInputChange={onEmailChange}
      />
      {isPasswordStep && <CurrentPasswordField control={form.control} label={label} />}
      <LoginHelp isPasswordStep={isPasswordStep} />
    </FormCard>
  )
}
