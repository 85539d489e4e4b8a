import { useEffect, useState } from 'react'
import { useForm } from 'react-hook-form'
import { useGeoCode } from '@/helpers/hooks/useGeoCode'
import { useLoginStatus } from '@/helpers/hooks/useLoginStatus'
import { useAppDispatch } from '@/store/hooks'
import { useLazyCheckEmailExistsQuery } from '../../api/account/accountApi'
import { useLoginMutation } from '../../api/login/loginApi'
import { getStoredEmail, storeEmail } from '../../helpers/login.helper'
import { useLanguage } from '../../hooks/useLanguage'
import { useLoginViaLyntra } from '../../hooks/useLoginViaLyntra'
import { setUsername } from '../../state/actions'

const GUEST = 'guest_user'
const FOCUS_DELAY = 100

export interface LoginForm {
  login: string
  password: string
}

/** The steps of signing in: first the e-mail, then the password or the user's identity gateway. */
export function useLogin() {
  const dispatch = useAppDispatch()
  const { username } = useLoginStatus().user
  const form = useForm<LoginForm>({ mode: 'all', defaultValues: { login: '', password: '' } })
  const { currentGeoCode: geoCode, currentRegionCode: regionCode } = useGeoCode()
  const { currentLanguageCode } = useLanguage()
  const identify = useLoginViaLyntra({ geoCode, regionCode })
  const [login, { isLoading: isLoggingIn }] = useLoginMutation()
  const [checkEmailExists] = useLazyCheckEmailExistsQuery()
  const [isPasswordStep, setIsPasswordStep] = useState(false)
  const [hasCredentialsError, setHasCredentialsError] = useState(false)
  const { setValue, setFocus } = form

  useEffect(() => {
    const email = getStoredEmail()
    if (email) dispatch(setUsername(email))
  }, [dispatch])
  useEffect(() => {
    if (username && username !== GUEST) setValue('login', username, { shouldValidate: true })
  }, [username, setValue])

  async function enterEmail(email: string) {
    setHasCredentialsError(false)
    const next = await identify(email)
    setHasCredentialsError(next === 'failed')
    if (next !== 'password') return
    setIsPasswordStep(true)
    setTimeout(() => setFocus('password'), FOCUS_DELAY)
  }

  async function enterPassword({ login: email, password }: LoginForm) {
    setHasCredentialsError(false)
    const credentials = {
      username: email,
      psw: password,
      geoCode,
      currentLanguageCode,
      scope: 'offline_access',
    }
    const { data, error } = await login(credentials)
    if (data) {
      storeEmail(email)
      return
    }
    if (error && 'status' in error && error.status) await checkEmailExists({ email })
    setHasCredentialsError(true)
  }

  return {
    form,
    isPasswordStep,
    isLoggingIn,
    hasCredentialsError,
    clearCredentialsError: () => setHasCredentialsError(false),
    returnToEmail: () => {
      setIsPasswordStep(false)
      setValue('password', '')
    },
    submit: form.handleSubmit(values => (isPasswordStep ? enterPassword(values) : enterEmail(values.login))),
  }
}
