import type { UseFormReturn } from 'react-hook-form'
import { getRequiredFieldRules } from '@/components/atoms/Form/formHelpers'
import { EmailInput } from '@/components/atoms/Input/EmailInput'
import { HookFormInput } from '@/components/atoms/Input/HookFormInput'
import { InputType } from '@/config/constants'
import { useCoreTranslation } from '../../hooks/useCoreTranslation'
import { FormCard } from '../FormCard/FormCard'
import { LoginHelp } from './LoginHelp'
import { LOCATION_FIELD, type LoginForm } from './useLogin'

interface LoginFieldsProps {
  form: UseFormReturn<LoginForm>
  isPasswordStep: boolean
  onEmailChange: () => void
  onSubmit: () => Promise<void>
}

export function LoginFields({ form, isPasswordStep, onEmailChange, onSubmit }: LoginFieldsProps) {
  const label = useCoreTranslation('LoginPage')
  const passwordLabel = label('Password', { textTransform: 'capitalize' })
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
      {isPasswordStep && (
        <HookFormInput
          control={form.control}
          name="password"
          inputType={InputType.PASSWORD}
          inputLabel={passwordLabel}
          title={label('Ref: Password field title')}
          placeholder="********"
          autocomplete="current-password"
          rules={getRequiredFieldRules(passwordLabel, label)}
        />
      )}
      <LoginHelp isPasswordStep={isPasswordStep} />
    </FormCard>
  )
}
