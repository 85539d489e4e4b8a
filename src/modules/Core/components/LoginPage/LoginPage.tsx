import { useEffect } from 'react'
import { useWatch } from 'react-hook-form'
import { Navigate, useNavigate } from 'react-router'
import { LoginIllustration } from '@/assets/illustrations/LoginIllustration'
import { Button, ButtonLook } from '@/components/atoms/Button/Button'
import { Title, TitleSize, TitleTag } from '@/components/atoms/Title/Title'
import { Card } from '@/components/molecules/Card/Card'
import { Notification } from '@/components/molecules/Notification/Notification'
import { ActionsBar } from '@/components/templates/ActionsBar/ActionsBar'
import { Column } from '@/components/templates/Column/Column'
import { Container } from '@/components/templates/Container/Container'
import { LoadingPage } from '@/components/templates/LoadingPage/LoadingPage'
import { SimplePage } from '@/components/templates/SimplePage/SimplePage'
import { EMOJIS } from '@/config/constants'
import { useGeoCode } from '@/helpers/hooks/useGeoCode'
import { useLoginStatus } from '@/helpers/hooks/useLoginStatus'
import { getAppDisplayName } from '@/helpers/misc/brand'
import { pagePaths, useTroubleLoggingIn } from '../../config'
import { useCoreTranslation } from '../../hooks/useCoreTranslation'
import { useGeographies } from '../../hooks/useGeographies'
import { useGeographyChange } from '../../hooks/useGeographyChange'
import { CredentialsError } from '../CredentialsError/CredentialsError'
import { GeographySelector } from '../GeographySelector/GeographySelector'
import { DataNotLoaded } from '../DataNotLoaded/DataNotLoaded'
import { LoginFields } from './LoginFields'
import { useLogin } from './useLogin'
import { useReturnAfterLogin } from './useReturnAfterLogin'
import styles from './LoginPage.module.css'

const EMAIL_FOCUS_DELAY = 250

function SignIn({ notification }: { notification?: object }) {
  const label = useCoreTranslation('LoginPage')
  const navigate = useNavigate()
  const { geographies } = useGeographies()
  const changeGeography = useGeographyChange({ withLanguage: true })
  const { currentGeoCode } = useGeoCode()
  const { shouldUseTroubleLoggingIn } = useTroubleLoggingIn()
  const { form, isPasswordStep, submit, ...login } = useLogin()
  const { setFocus } = form
  const [email, password] = useWatch({ control: form.control, name: ['login', 'password'] })
  const isReady = form.formState.isValid && Boolean(email && currentGeoCode)

  useEffect(() => {
    const timer = setTimeout(() => setFocus('login'), EMAIL_FOCUS_DELAY)
    return () => clearTimeout(timer)
  }, [setFocus])

  function dismissError() {
    login.clearCredentialsError()
    setFocus('login')
  }
  return (
    <Container>
      <Column.Main>
        <Title tag={TitleTag.H2} size={TitleSize.HEADLINES}>
          {label('Ref: Hello', { replace: { wave_emoji: String.fromCodePoint(EMOJIS.wave) } })}
        </Title>
        {notification ? (
          <Notification {...notification} />
        ) : (
          login.hasCredentialsError && <CredentialsError onDismiss={dismissError} />
        )}
        <Card>
          <LoginFields
            form={form}
            isPasswordStep={isPasswordStep}
            onEmailChange={login.returnToEmail}
            onSubmit={submit}
          />
        </Card>
        <GeographySelector
          className={styles.geography}
          geographies={geographies}
          handleGeographySubmit={changeGeography}
        />
      </Column.Main>
      <Column.Complementary>
        <LoginIllustration />
      </Column.Complementary>
      <ActionsBar>
        <Button disabled={!isReady} isClickDisabled loading={login.isLoggingIn} onClick={submit}>
          {label(password ? 'Ref: Login' : 'Continue', { textTransform: 'capitalize' })}
        </Button>
        <Button onClick={() => navigate(pagePaths.LetsGo)}>{label('Ref: Register')}</Button>
        {shouldUseTroubleLoggingIn && (
          <Button look={ButtonLook.TERTIARY} onClick={() => navigate(pagePaths.TroubleLoggingIn)}>
            {label('I have trouble logging in')}
          </Button>
        )}
      </ActionsBar>
    </Container>
  )
}

/** Where everybody who is not signed in arrives. */
export default function LoginPage() {
  const label = useCoreTranslation('LoginPage')
  const { isLoggedIn } = useLoginStatus()
  const { geographies, isLoading, refetch } = useGeographies()
  const { notification, target, targetState } = useReturnAfterLogin()

  if (isLoggedIn) return <Navigate to={target} replace state={targetState} />
  if (isLoading) return <LoadingPage />
  return (
    <SimplePage
      title={label('Ref: Page title', { replace: { 'app name': getAppDisplayName() } })}
      hasBackLink={false}
      withNavBar={false}
      hideAllWidgets
    >
      {geographies.length > 0 ? <SignIn notification={notification} /> : <DataNotLoaded onRetry={refetch} />}
    </SimplePage>
  )
}
