import { Button, ButtonLook } from '@/components/atoms/Button/Button'
import { getRequiredFieldRules } from '@/components/atoms/Form/formHelpers'
import { EmailInput } from '@/components/atoms/Input/EmailInput'
import { HookFormInput } from '@/components/atoms/Input/HookFormInput'
import { Link } from '@/components/atoms/Link/Link'
import { Title, TitleSize, TitleTag } from '@/components/atoms/Title/Title'
import { EMOJIS, InputType } from '@/config/constants'
import { pagePaths } from '../../config'
import { useCoreTranslation } from '../../hooks/useCoreTranslation'
import { AccessTemplate } from '../AccessTemplate/AccessTemplate'
import { CredentialsError } from '../CredentialsError/CredentialsError'
import { FormCard } from '../FormCard/FormCard'
import { SendingFailed } from '../SendingFailed/SendingFailed'
import { AccountFields } from './AccountFields'
import { useGuestConversion } from './useGuestConversion'

type Conversion = ReturnType<typeof useGuestConversion>

function Failure({ failure, dismissFailure }: Pick<Conversion, 'failure' | 'dismissFailure'>) {
  if (!failure) return null
  if (failure.isCredentials) return <CredentialsError onDismiss={dismissFailure} />
  return <SendingFailed message={failure.message} onDismiss={dismissFailure} />
}

function PasswordFields({ form }: Pick<Conversion, 'form'>) {
  const label = useCoreTranslation('GuestRegistrationForm')
  const password = label('Password', { textTransform: 'capitalize' })
  return (
    <>
      <HookFormInput
        control={form.control}
        name="password"
        inputType={InputType.PASSWORD}
        inputLabel={password}
        title={label('Ref: Password field title')}
        placeholder="********"
        autocomplete="current-password"
        rules={getRequiredFieldRules(password, label)}
      />
      <Link to={pagePaths.PasswordForgotten}>{label('Ref: Forgot password?')}</Link>
    </>
  )
}

/** Lets a guest register or sign in, and go on where they were. */
export default function GuestRegistrationForm() {
  const label = useCoreTranslation('GuestRegistrationForm')
  const { form, submit, isSignUp, isLastStep, switchMode, ...conversion } = useGuestConversion()
  const { control, clearErrors, formState } = form
  const waveEmoji = String.fromCodePoint(EMOJIS.wave)
  const lastStepLabel = isSignUp ? 'Sign up' : 'Log in'
  return (
    <AccessTemplate
      title={label('Register')}
      actions={
        <>
          <Button disabled={!formState.isValid} loading={formState.isSubmitting} onClick={submit}>
            {label(isLastStep ? lastStepLabel : 'Continue')}
          </Button>
          <Button look={isSignUp ? ButtonLook.TERTIARY : ButtonLook.SECONDARY} onClick={switchMode}>
            {label(isSignUp ? 'Already have an account? Login' : 'Register')}
          </Button>
        </>
      }
    >
      <Title tag={TitleTag.H2} size={TitleSize.HEADLINES}>
        {isSignUp ? label('Ref: Form title') : label('Ref: Hello', { replace: { wave_emoji: waveEmoji } })}
      </Title>
      <Failure {...conversion} />
      <FormCard onSubmit={submit}>
        <EmailInput
          control={control}
          name="email"
          labelFunc={label}
          inputLabel={label('Email')}
          autocomplete="email"
          required
        />
        {isLastStep && isSignUp && (
          <AccountFields control={control} clearErrors={clearErrors} label={label} />
        )}
        {isLastStep && !isSignUp && <PasswordFields form={form} />}
      </FormCard>
    </AccessTemplate>
  )
}
