/*
 * Renders the guest's registration and login as one page with two modes and two steps.
 * useGuestConversion holds the form, the mode, the step and the last failure, and the components
 * here choose what to show for them. The first step asks for the e-mail alone; the last one adds
 * names and a new password for a sign-up, or the current password for a login. Someone who isn't a
 * guest is sent to the home page.
 */
import { Navigate } from 'react-router'
import { Button, ButtonLook } from '@/components/atoms/Button/Button'
import { SubmitButton } from '@/components/atoms/Form/SubmitButton'
import { Link } from '@/components/atoms/Link/Link'
import { Title, TitleSize, TitleTag } from '@/components/atoms/Title/Title'
import { SendingFailed } from '@/components/molecules/SendingFailed/SendingFailed'
import { EMOJIS } from '@/config/constants'
import { useLoginStatus } from '@/helpers/hooks/useLoginStatus'
import { pagePaths } from '../../config'
import { useCoreTranslation } from '../../hooks/useCoreTranslation'
import { AccessTemplate } from '../AccessTemplate/AccessTemplate'
import { CredentialsError } from '../CredentialsError/CredentialsError'
import { FormCard } from '../FormCard/FormCard'
import { CurrentPasswordField } from '../PasswordFields/CurrentPasswordField'
import { AccountEmail, AccountFields } from './AccountFields'
import { useGuestConversion } from './useGuestConversion'

type Conversion = ReturnType<typeof useGuestConversion>

function Failure({ failure, dismissFailure }: Pick<Conversion, 'failure' | 'dismissFailure'>) {
  if (!failure) return null
  if (failure.isCredentials) return <CredentialsError onDismiss={dismissFailure} />
  return <SendingFailed message={failure.message} onDismiss={dismissFailure} />
}

/** Lets a guest register or log in, and then continue on the page that they came from. */
export default function GuestRegistrationForm() {
  const label = useCoreTranslation('GuestRegistrationForm')
  const { isGuest } = useLoginStatus()
  // The rest holds failure and dismissFailure, which go to Failure as they are; a value added to
  // the hook's result ends up there too unless it is taken out here.
  const { form, submit, isSignUp, isLastStep, switchMode, ...conversion } = useGuestConversion()
  const { control, clearErrors, formState } = form
  const waveEmoji = String.fromCodePoint(EMOJIS.wave)
  // These are translation keys, not texts: label translates the chosen one below, and before the
  // last step 'Continue' takes its place in both modes.
  const lastStepLabel = isSignUp ? 'Sign up' : 'Log in'
  // Users can come back here with the back button after the registration.
  if (!isGuest) return <Navigate to={pagePaths.Home} replace />
  // The submit button sits in the template's actions, outside FormCard, so it gets submit as its
  // click handler, and FormCard gets the same one for its own submit event.
  return (
    <AccessTemplate
      title={label('Register')}
      actions={
        <>
          <SubmitButton disabled={!formState.isValid} loading={formState.isSubmitting} onClick={submit}>
            {label(isLastStep ? lastStepLabel : 'Continue')}
          </SubmitButton>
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
        <AccountEmail control={control} label={label} />
        {isLastStep && isSignUp && (
          <AccountFields control={control} clearErrors={clearErrors} label={label} />
        )}
        {isLastStep && !isSignUp && (
          <>
            <CurrentPasswordField control={control} label={label} />
            <Link to={pagePaths.PasswordForgotten}>{label('Ref: Forgot password?')}</Link>
          </>
        )}
      </FormCard>
    </AccessTemplate>
  )
}
