/*
 * Drives the conversion of a guest in two steps that share one submit handler. Each valid submit
 * first has verify check the e-mail; on the first step a good result is only remembered in
 * checkedEmail, and on the last step the submit goes on to signUp or logIn. Both of these log in
 * through enter, signUp after it has created the account. A sign-up then leads to the success
 * page, while a login hands over to enterAccount. Refused requests end up in failure, and problems
 * with one field in the form's own errors.
 */
import { useEffect, useState } from 'react'
import { useWatch } from 'react-hook-form'
import { useLocation } from 'react-router'
import { trimFormValues } from '@/components/atoms/Form/formHelpers'
import { history, type AppLocation } from '@/helpers/history'
import { useFormChanges } from '@/helpers/hooks/useFormChanges'
import { useGeoCode } from '@/helpers/hooks/useGeoCode'
import { useKeptForm } from '@/helpers/hooks/useKeptForm'
import { useLoginStatus } from '@/helpers/hooks/useLoginStatus'
import { type Caller, watchCaller } from '@/helpers/watchCaller'
import { useSwitchSite } from '@/modules/Sites/frontDoor'
import { useAppDispatch } from '@/store/hooks'
import { resetEndpointCaches } from '../../actions/deviceData'
import { useConvertGuestToRegisteredUsersMutation } from '../../api/guestUser/guestUserApi'
import { useLoginMutation } from '../../api/login/loginApi'
import { pagePaths } from '../../config'
import { useCoreTranslation } from '../../hooks/useCoreTranslation'
import { toLoginFailure } from '../../hooks/useLoginViaLyntra'
import { useSite } from '../../hooks/useSite'
import { clearErrors } from '../../state/actions'
import { type AccountForm, emptyAccount, hasNames } from './AccountFields'
import { enterAccount } from './enterAccount'
import { useEmailChecks } from './useEmailChecks'

/** For a refused registration, the message is the server's. */
type Failure = { isCredentials: true } | { isCredentials: false; message?: string }

/** Turns a guest into a user with a new account, or with the one that they already have. */
export function useGuestConversion() {
  const label = useCoreTranslation('GuestRegistrationForm')
  const dispatch = useAppDispatch()
  const { from } = (useLocation().state ?? {}) as { from?: AppLocation }
  const { currentGeoCode: geoCode } = useGeoCode()
  const { user } = useLoginStatus()
  const siteId = useSite()?.id
  const { switchSite } = useSwitchSite()
  const checkEmail = useEmailChecks()
  const [convert] = useConvertGuestToRegisteredUsersMutation()
  const [login] = useLoginMutation()
  const { form } = useKeptForm<AccountForm>(pagePaths.GuestRegistration, {
    mode: 'onChange',
    defaultValues: emptyAccount,
  })
  const [isSignUp, setIsSignUp] = useState(true)
  // A kept form with a name in it had reached the last step, so its e-mail counts as checked and
  // the user comes back to that step. Without names the form starts at the first step, even if an
  // e-mail was kept.
  const [checkedEmail, setCheckedEmail] = useState(() => {
    const values = form.getValues()
    return hasNames(values) ? values.email.trim() : ''
  })
  const [failure, setFailure] = useState<Failure>()
  const email = useWatch({ control: form.control, name: 'email' }).trim()
  // The step is derived, not stored: changing one letter of the checked e-mail hides the other
  // fields, and typing it back shows them again.
  const isLastStep = checkedEmail !== '' && email === checkedEmail
  // This is the action for the store, not the form's clearErrors; it is dispatched on unmount.
  useEffect(() => () => void dispatch(clearErrors), [dispatch])
  // The failure of the last attempt doesn't apply to the changed input.
  useFormChanges(form, () => setFailure(undefined))

  /** Resolves with the error if the login has failed. */
  async function enter({ email, password }: AccountForm) {
    const { data, error } = await login({
      geoCode,
      username: email,
      psw: password,
      currentLanguageCode: user.preferredLanguage?.languageCode ?? 'en-US',
      scope: 'offline_access',
    })
    if (data) dispatch(resetEndpointCaches())
    return error
  }

  /** Whether the form can continue with this e-mail. */
  async function verify(email: string) {
    // In login mode the result is never 'new'. A result of 'signOn' sets no failure and still
    // makes this return false, since the redirect has taken over and the form must not go on.
    const check = await checkEmail(email, !isSignUp)
    if (check === 'failed') setFailure({ isCredentials: false })
    if (check === 'known' && isSignUp) {
      form.setError('email', { message: label('Ref: Input error E-mail already exists') })
      return false
    }
    return check === 'known' || check === 'new'
  }

  async function signUp(values: AccountForm, caller: Caller) {
    if (values.password !== values.confirmPassword) {
      form.setError('confirmPassword', { message: label('Ref: Password does not match') })
      return
    }
    const { email, firstName, lastName, password } = values
    const account = { email, firstName, lastName, password, contractId: user.contract?.id, siteId }
    const { error } = await convert(account)
    if (error) {
      setFailure({ isCredentials: false, message: 'data' in error ? (error.data as string) : undefined })
      return
    }
    // The account exists by now, so stopping here skips only the login and the success page.
    if (!(await caller.untilReady())) return
    await enter(values)
    history.push(pagePaths.GuestRegistrationSuccess, { from })
  }

  async function logIn(values: AccountForm) {
    const path = from?.pathname ?? pagePaths.Home
    const error = await enter(values)
    if (error) setFailure({ isCredentials: toLoginFailure(error) === 'refused' })
    else await dispatch(enterAccount({ path, siteId, switchSite }))
  }

  const submit = form.handleSubmit(async typed => {
    // Must be created before the first await, while the user is still on this page.
    const caller = watchCaller()
    const values = trimFormValues(typed)
    setFailure(undefined)
    if (!(await verify(values.email))) return
    if (!isLastStep) setCheckedEmail(values.email)
    else if (isSignUp) await signUp(values, caller)
    else if (await caller.untilReady()) await logIn(values)
  })

  // checkedEmail is kept, so a switch on the last step stays there. After the message that the
  // e-mail already exists, the form is still on the first step: clearErrors removes that message,
  // trigger brings back just what the field's own rules find, and the next submit, now as a login,
  // takes the account for granted.
  function switchMode() {
    setIsSignUp(!isSignUp)
    setFailure(undefined)
    form.clearErrors()
    void form.trigger('email')
  }
  return {
    form,
    submit,
    isSignUp,
    isLastStep,
    switchMode,
    failure,
    dismissFailure: () => setFailure(undefined),
  }
}
