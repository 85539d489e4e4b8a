import { LoginIllustration } from '@/assets/illustrations/LoginIllustration'
import { Button, ButtonLook } from '@/components/atoms/Button/Button'
import { Form } from '@/components/atoms/Form/Form'
import { getRequiredFieldRules } from '@/components/atoms/Form/formHelpers'
import { EmailInput } from '@/components/atoms/Input/EmailInput'
import { HookFormInput } from '@/components/atoms/Input/HookFormInput'
import { Link } from '@/components/atoms/Link/Link'
import { Title, TitleSize, TitleTag } from '@/components/atoms/Title/Title'
import { Card } from '@/components/molecules/Card/Card'
import { ActionsBar } from '@/components/templates/ActionsBar/ActionsBar'
import { Column } from '@/components/templates/Column/Column'
import { Container } from '@/components/templates/Container/Container'
import { SimplePage } from '@/components/templates/SimplePage/SimplePage'
import { EMOJIS, InputType } from '@/config/constants'
import { pagePaths } from '../../config'
import { useCoreTranslation } from '../../hooks/useCoreTranslation'
import { CredentialsError } from '../CredentialsError/CredentialsError'
import { SendingFailed } from '../SendingFailed/SendingFailed'
import { AccountFields } from './AccountFields'
import { useGuestConversion } from './useGuestConversion'
import styles from './GuestRegistration.module.css'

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
    <SimplePage title={label('Register')} withNavBar={false} hideAllWidgets>
      <Container>
        <Column.Main>
          <Title tag={TitleTag.H2} size={TitleSize.HEADLINES}>
            {isSignUp
              ? label('Ref: Form title')
              : label('Ref: Hello', { replace: { wave_emoji: waveEmoji } })}
          </Title>
          <Failure {...conversion} />
          <Card>
            <Form onSubmit={submit}>
              <div className={styles.fields}>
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
              </div>
            </Form>
          </Card>
        </Column.Main>
        <Column.Complementary>
          <LoginIllustration />
        </Column.Complementary>
        <ActionsBar>
          <Button
            disabled={!formState.isValid}
            loading={formState.isSubmitting || conversion.isSending}
            onClick={submit}
          >
            {label(isLastStep ? lastStepLabel : 'Continue')}
          </Button>
          <Button look={isSignUp ? ButtonLook.TERTIARY : ButtonLook.SECONDARY} onClick={switchMode}>
            {label(isSignUp ? 'Already have an account? Login' : 'Register')}
          </Button>
        </ActionsBar>
      </Container>
    </SimplePage>
  )
}
