/*
 * Runs the login form through its two steps and keeps the step and the last failure. Submitting
 * the e-mail calls `identify`, whose answer opens the password step, starts no further step here
 * (single sign-on) or becomes the failure. Submitting the password sends the credentials; on
 * success the hook stores the e-mail and leaves the redirect to the login page. Editing the e-mail
 * returns to the first step.
 */
import { useEffect, useState } from 'react'
import { useForm } from 'react-hook-form'
import { isAnswered } from '@/api/isAnswered'
import { useGeoCode } from '@/helpers/hooks/useGeoCode'
import { useKeptInput } from '@/helpers/hooks/useKeptInput'
import { useLoginStatus } from '@/helpers/hooks/useLoginStatus'
import { useUnsentInput } from '@/helpers/hooks/useUnsentInput'
import { useAppDispatch } from '@/store/hooks'
import { resetEndpointCaches } from '../../actions/deviceData'
import { useLazyCheckEmailExistsQuery } from '../../api/account/accountApi'
import { useLoginMutation } from '../../api/login/loginApi'
import { pagePaths } from '../../config'
import { getStoredEmail, storeEmail, toEmail } from '../../helpers/login.helper'
import { useGeographyChange } from '../../hooks/useGeographyChange'
import { useLanguage } from '../../hooks/useLanguage'
import { type LoginFailure, toLoginFailure, useLoginViaLyntra } from '../../hooks/useLoginViaLyntra'
import { setUsername } from '../../state/actions'

/** The id of a hidden field, through which scripts that fill in the form can set the geography. */
export const LOCATION_FIELD = 'hLocation'
/**
 * Read from the page and not from React, as a script may set the value without an event. It is
 * `undefined` if the field is not rendered.
 */
const readNamedGeography = () => (document.getElementById(LOCATION_FIELD) as HTMLInputElement | null)?.value

export interface LoginForm {
  login: string
  password: string
}

/** The login has two steps: the e-mail, then either the password or the single sign-on. */
export function useLogin(signOnFailure?: LoginFailure) {
  const dispatch = useAppDispatch()
  const knownEmail = toEmail(useLoginStatus().user.username)
  const { entries, change } = useKeptInput<{ email: string }>(pagePaths.Login)
  // Taken from the kept input once. Later edits change `entries` but not this value, which the
  // effect below relies on.
  const [typedEmail = ''] = useState(entries.email)
  const form = useForm<LoginForm>({ mode: 'onChange', defaultValues: { login: typedEmail, password: '' } })
  const { currentGeoCode: geoCode, currentRegionCode: regionCode } = useGeoCode()
  const changeGeography = useGeographyChange({ withLanguage: true })
  const { currentLanguageCode } = useLanguage()
  const identify = useLoginViaLyntra({ geoCode, regionCode })
  const [login, { isLoading: isLoggingIn }] = useLoginMutation()
  const [checkEmailExists] = useLazyCheckEmailExistsQuery()
  const [isPasswordStep, setIsPasswordStep] = useState(false)
  const [failure, setFailure] = useState(signOnFailure)
  const { setValue, setFocus } = form
  useUnsentInput(form.formState.isDirty)

  useEffect(() => {
    // The caches may still contain the last user's data.
    dispatch(resetEndpointCaches())
    // The stored e-mail goes to the store and not into the form, which gets its known e-mail from
    // there.
    const email = getStoredEmail()
    if (email) dispatch(setUsername(email))
  }, [dispatch])
  // An e-mail typed earlier takes precedence over the known one. Validation is requested
  // explicitly, because a filled-in value would otherwise leave the form's validity out of date.
  useEffect(() => {
    if (knownEmail && !typedEmail) setValue('login', knownEmail, { shouldValidate: true })
  }, [knownEmail, typedEmail, setValue])
  // An effect, because the password field does not exist until the new step has been rendered.
  useEffect(() => {
    if (isPasswordStep) setFocus('password')
  }, [isPasswordStep, setFocus])

  async function enterEmail(email: string) {
    setFailure(undefined)
    const next = await identify(email)
    const isEdited = form.getValues('login') !== email
    if (isEdited) return
    // 'password' and 'signOn' are ways forward; other answers are failures and are kept as such.
    setFailure(next === 'password' || next === 'signOn' ? undefined : next)
    setIsPasswordStep(next === 'password')
  }

  async function enterPassword({ login: email, password }: LoginForm) {
    setFailure(undefined)
    // The named geography goes straight into the credentials, because `geoCode` keeps the value of
    // this render even after `changeGeography`. An empty field falls back to `geoCode`.
    const namedGeoCode = readNamedGeography()
    if (namedGeoCode) changeGeography(namedGeoCode)
    const credentials = {
      username: email,
      psw: password,
      geoCode: namedGeoCode || geoCode,
      currentLanguageCode,
      scope: 'offline_access',
    }
    const { data, error } = await login(credentials)
    if (data) {
      storeEmail(email)
      return
    }
    if (isAnswered(error)) await checkEmailExists({ email })
    setFailure(toLoginFailure(error))
  }

  // `submit` validates first: `handleSubmit` calls neither step while a field is invalid.
  return {
    form,
    changeGeography,
    isPasswordStep,
    isLoggingIn,
    failure,
    clearFailure: () => setFailure(undefined),
    // A password entered for one address must not be sent with another, so each edit clears it and
    // hides its field.
    changeEmail: (email: string) => {
      change({ email })
      setIsPasswordStep(false)
      setValue('password', '')
    },
    submit: form.handleSubmit(values => (isPasswordStep ? enterPassword(values) : enterEmail(values.login))),
  }
}
