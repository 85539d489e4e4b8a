/*
 * Lays the two-step registration out as a full page: guest entry, form card and geography selector
 * in the main column, an illustration beside them and the buttons in an actions bar. The steps,
 * the checks and the sending come from `useRegistration`, and this component only maps its state
 * to fields and labels. The e-mail field is there in both steps, and `AccountFields` is added in
 * the last one.
 */
import { Navigate, useNavigate } from 'react-router'
import { LoginIllustration } from '@/assets/illustrations/LoginIllustration'
import { Button, ButtonLook } from '@/components/atoms/Button/Button'
import { Form } from '@/components/atoms/Form/Form'
import { EmailInput } from '@/components/atoms/Input/EmailInput'
import { TitleSize, TitleTag } from '@/components/atoms/Title/Title'
import { Card } from '@/components/molecules/Card/Card'
import { ActionsBar } from '@/components/templates/ActionsBar/ActionsBar'
import { Column } from '@/components/templates/Column/Column'
import { Container } from '@/components/templates/Container/Container'
import { SimplePage } from '@/components/templates/SimplePage/SimplePage'
import { USE_GUEST_ACCESS } from '@/config/settings'
import { useLoginStatus } from '@/helpers/hooks/useLoginStatus'
import { pagePaths } from '../../config'
import { useCoreTranslation } from '../../hooks/useCoreTranslation'
import { useGeographies } from '../../hooks/useGeographies'
import { useGeographyChange } from '../../hooks/useGeographyChange'
import { GeographySelector } from '../GeographySelector/GeographySelector'
import { AccountFields } from '../GuestRegistration/AccountFields'
import styles from '../GuestRegistration/GuestRegistration.module.css'
import { SendingFailed } from '../SendingFailed/SendingFailed'
import { GuestEntry } from './GuestEntry'
import { useRegistration } from './useRegistration'

/** Registers a person without an account. */
export default function AccountInformationPage() {
  const label = useCoreTranslation('OnboardingAccountInformation')
  const navigate = useNavigate()
  const { isLoggedIn } = useLoginStatus()
  // The list goes to the selector as it is, also while it is empty.
  const { geographies } = useGeographies()
  // Handed to the selector as its submit handler, so a change of geography runs apart from the
  // registration form and its validation.
  const changeGeography = useGeographyChange()
  // A failure stays on show until it is dismissed or the next submit begins, as both reset
  // `hasFailed`.
  const { form, submit, isLastStep, hasFailed, dismissFailure } = useRegistration()
  // `control` must come from this same form, or the fields would register elsewhere and `isValid`
  // wouldn't reflect them. The button sits outside the `Form` element, so it calls `submit` itself
  // instead of relying on a native submit.
  const { control, clearErrors, formState } = form
  // A signed-in user has nothing to register and goes home. The check follows all the hooks, since
  // returning before one of them would change their order between renders.
  if (isLoggedIn) return <Navigate to={pagePaths.Home} replace />
  return (
    <SimplePage title={label('Ref: Page title')} withNavBar={false} hideAllWidgets>
      <Container>
        <Column.Main>
          {USE_GUEST_ACCESS && <GuestEntry />}
          {hasFailed && <SendingFailed onDismiss={dismissFailure} />}
          <Card
            overTitle={{ tag: TitleTag.H1, size: TitleSize.HEADLINES, children: label('Ref: Form title') }}
          >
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
                {isLastStep && <AccountFields control={control} clearErrors={clearErrors} label={label} />}
                <p className="captionDefault">{label('Required fields info')}</p>
              </div>
            </Form>
          </Card>
          <GeographySelector geographies={geographies} handleGeographySubmit={changeGeography} />
        </Column.Main>
        <Column.Complementary>
          <LoginIllustration />
        </Column.Complementary>
        <ActionsBar>
          <Button disabled={!formState.isValid} loading={formState.isSubmitting} onClick={submit}>
            {label(isLastStep ? 'Sign up' : 'Continue')}
          </Button>
          <Button look={ButtonLook.TERTIARY} onClick={() => navigate(pagePaths.Home)}>
            {label('Already have an account? Login')}
          </Button>
        </ActionsBar>
      </Container>
    </SimplePage>
  )
}
