/*
 * Builds the sign-in page around `useLogin`, which holds the form, the current step and the last
 * failure. The main button and the form share one `submit`, and the hook decides by the step
 * whether it checks the e-mail or sends the password. Edits and a change of country go back to the
 * hook through callbacks. The page itself adds the first focus, the state of the buttons and the
 * messages above the fields.
 */
import { useEffect } from 'react'
import { useWatch } from 'react-hook-form'
import { useNavigate } from 'react-router'
import { Button, ButtonLook } from '@/components/atoms/Button/Button'
import { SubmitButton } from '@/components/atoms/Form/SubmitButton'
import { Title, TitleSize, TitleTag } from '@/components/atoms/Title/Title'
import { Notification } from '@/components/molecules/Notification/Notification'
import { EMOJIS } from '@/config/constants'
import { classNames } from '@/helpers/classNames'
import { useGeoCode } from '@/helpers/hooks/useGeoCode'
import type { Geography } from '@/store/types'
import { pagePaths } from '../../config'
import { useCoreTranslation } from '../../hooks/useCoreTranslation'
import type { LoginFailure } from '../../hooks/useLoginViaLyntra'
import { useTroubleLoggingIn } from '../../pageConfig'
import { AccessTemplate } from '../AccessTemplate/AccessTemplate'
import { CredentialsError } from '../CredentialsError/CredentialsError'
import { GeographySelector } from '../GeographySelector/GeographySelector'
import { LoginFields } from './LoginFields'
import styles from './LoginPage.module.css'
import { useLogin } from './useLogin'

/**
 * In milliseconds, counted from mounting.
 */
const EMAIL_FOCUS_DELAY = 250

interface SignInProps {
  title: string
  geographies: Geography[]
  /** A message from the page that has redirected here. */
  notification?: object
  /** How a single sign-on has just failed. */
  signOnFailure?: LoginFailure
}

/** Asks for the e-mail first, then for a password, unless the user has single sign-on. */
export function SignIn({ title, geographies, notification, signOnFailure }: SignInProps) {
  const label = useCoreTranslation('LoginPage')
  const navigate = useNavigate()
  const { currentGeoCode } = useGeoCode()
  const { shouldUseTroubleLoggingIn } = useTroubleLoggingIn()
  // `signOnFailure` becomes the first failure shown, so a failed single sign-on and a wrong
  // password end in the same message.
  const { form, submit, ...login } = useLogin(signOnFailure)
  const { setFocus } = form
  // Watching both fields renders the page again as they change, which keeps the button's label and
  // state current.
  const [email, password] = useWatch({ control: form.control, name: ['login', 'password'] })
  // Valid fields are not enough: without a current country the button stays disabled.
  const isReady = form.formState.isValid && Boolean(email && currentGeoCode)

  // Puts the cursor into the e-mail field after the delay. Leaving the page earlier cancels the
  // timer, so it cannot act on a form that is gone.
  useEffect(() => {
    const timer = setTimeout(() => {
      // Focus on `body` or `main` means that the user has not picked an element yet. If they are
      // already in a field or on a button, the focus stays there.
      const isInUse = !document.activeElement?.matches('body, main')
      if (!isInUse) setFocus('login')
    }, EMAIL_FOCUS_DELAY)
    return () => clearTimeout(timer)
  }, [setFocus])

  // The message disappears together with the button that had the focus, so the focus is moved to
  // the e-mail field.
  function dismissError() {
    login.clearFailure()
    setFocus('login')
  }
  // The button's label follows the password text and not the step: with an empty password field at
  // the second step it still says 'Continue'. In the error message, the failure 'broken' is marked
  // as doubtful, which sets it apart from the other failures.
  return (
    <AccessTemplate
      title={title}
      tabTitleWithoutAppName
      hasBackLink={false}
      actions={
        <>
          <SubmitButton disabled={!isReady} isClickDisabled loading={login.isLoggingIn} onClick={submit}>
            {label(password ? 'Ref: Login' : 'Continue', { textTransform: 'capitalize' })}
          </SubmitButton>
          <Button onClick={() => navigate(pagePaths.LetsGo)}>{label('Ref: Register')}</Button>
          {shouldUseTroubleLoggingIn && (
            <Button look={ButtonLook.TERTIARY} onClick={() => navigate(pagePaths.TroubleLoggingIn)}>
              {label('I have trouble logging in')}
            </Button>
          )}
        </>
      }
    >
      <span className={classNames('brandMark', styles.brand)} aria-hidden />
      <Title tag={TitleTag.H2} size={TitleSize.HEADLINES}>
        {label('Ref: Hello', { replace: { wave_emoji: String.fromCodePoint(EMOJIS.wave) } })}
      </Title>
      {notification && <Notification {...notification} />}
      {login.failure && <CredentialsError areInDoubt={login.failure === 'broken'} onDismiss={dismissError} />}
      <LoginFields
        form={form}
        isPasswordStep={login.isPasswordStep}
        onEmailChange={login.changeEmail}
        onSubmit={submit}
      />
      <GeographySelector geographies={geographies} handleGeographySubmit={login.changeGeography} />
    </AccessTemplate>
  )
}
