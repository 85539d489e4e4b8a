/*
 * Draws the registration inside the access template, while `useRegistration` holds the form, the
 * current step and the failure state. The first step shows only the e-mail field; once
 * `isLastStep` is set, the name and password fields join it and the button changes from "Continue"
 * to "Sign up". Below the form the user can change the geography, or retry if no geographies are
 * there.
 */
import { Navigate, useNavigate } from 'react-router'
import { Button, ButtonLook } from '@/components/atoms/Button/Button'
import { SubmitButton } from '@/components/atoms/Form/SubmitButton'
import { DataNotLoaded } from '@/components/molecules/DataNotLoaded/DataNotLoaded'
import { SendingFailed } from '@/components/molecules/SendingFailed/SendingFailed'
import { USE_GUEST_ACCESS } from '@/config/settings'
import { useLoginStatus } from '@/helpers/hooks/useLoginStatus'
import { pagePaths } from '../../config'
import { useCoreTranslation } from '../../hooks/useCoreTranslation'
import { useGeographies } from '../../hooks/useGeographies'
import { useGeographyChange } from '../../hooks/useGeographyChange'
import { AccessTemplate } from '../AccessTemplate/AccessTemplate'
import { FormCard } from '../FormCard/FormCard'
import { GeographySelector } from '../GeographySelector/GeographySelector'
import { AccountEmail, AccountFields } from '../GuestRegistration/AccountFields'
import { GuestEntry } from './GuestEntry'
import { useRegistration } from './useRegistration'

/** The registration form. */
export default function AccountInformation() {
  const label = useCoreTranslation('OnboardingAccountInformation')
  const navigate = useNavigate()
  const { isLoggedIn } = useLoginStatus()
  // An empty list puts the retry notice in place of the selector, and `refetch` is what its button
  // runs. The form above stays usable meanwhile.
  const { geographies, refetch } = useGeographies()
  const changeGeography = useGeographyChange()
  // `submit` serves both the button and the form card, so pressing Enter takes the same way
  // through the steps as a click.
  const { form, submit, isLastStep, hasFailed, dismissFailure } = useRegistration()
  // `isSubmitting` stays true until the async submit handler has settled, so the button shows its
  // loading state during the e-mail check as well as during the registration.
  const { control, clearErrors, formState } = form
  // Stands below the hooks because they must run in the same order in every render, also when the
  // login status changes while the form is open. `replace` keeps the form out of the history, so
  // going back doesn't lead into this redirect again.
  if (isLoggedIn) return <Navigate to={pagePaths.Home} replace />
  return (
    <AccessTemplate
      title={label('Ref: Page title')}
      actions={
        <>
          <SubmitButton disabled={!formState.isValid} loading={formState.isSubmitting} onClick={submit}>
            {label(isLastStep ? 'Sign up' : 'Continue')}
          </SubmitButton>
          <Button look={ButtonLook.TERTIARY} onClick={() => navigate(pagePaths.Home)}>
            {label('Already have an account? Login')}
          </Button>
        </>
      }
    >
      {USE_GUEST_ACCESS && <GuestEntry />}
      {hasFailed && <SendingFailed onDismiss={dismissFailure} />}
      <FormCard title={label('Ref: Form title')} onSubmit={submit}>
        <AccountEmail control={control} label={label} />
        {isLastStep && <AccountFields control={control} clearErrors={clearErrors} label={label} />}
        <p className="captionDefault">{label('Required fields info')}</p>
      </FormCard>
      {geographies.length > 0 ? (
        <GeographySelector geographies={geographies} handleGeographySubmit={changeGeography} />
      ) : (
        <DataNotLoaded onRetry={refetch} />
      )}
    </AccessTemplate>
  )
}
