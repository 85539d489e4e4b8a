/*
 * Runs the registration behind the form: it checks the e-mail, reveals the second step, compares
 * the passwords and creates the account. Every submit starts with `verify`, in the second step
 * too, because the e-mail can still be edited there. After a success the e-mail is stored and the
 * login page opens with a notification; a failure sets `hasFailed` and leaves the user on the
 * form.
 */
import { useEffect, useState } from 'react'
import { useNavigate } from 'react-router'
import { trimFormValues } from '@/components/atoms/Form/formHelpers'
import { NotificationLook } from '@/components/molecules/Notification/Notification'
import { useKeptForm } from '@/helpers/hooks/useKeptForm'
import { type Caller, watchCaller } from '@/helpers/watchCaller'
import { useAppDispatch } from '@/store/hooks'
import { register } from '../../actions/account'
import { pagePaths } from '../../config'
import { storeEmail } from '../../helpers/login.helper'
import { useCoreTranslation } from '../../hooks/useCoreTranslation'
import { type AccountForm, emptyAccount, hasNames } from '../GuestRegistration/AccountFields'
import { useEmailChecks } from '../GuestRegistration/useEmailChecks'

/** The registration has two steps: the e-mail is checked first, then name and password are entered. */
export function useRegistration() {
  const label = useCoreTranslation('OnboardingAccountInformation')
  const dispatch = useAppDispatch()
  const navigate = useNavigate()
  const checkEmail = useEmailChecks()
  const { form } = useKeptForm<AccountForm>(pagePaths.LetsGo, {
    mode: 'onChange',
    defaultValues: emptyAccount,
  })
  // The last e-mail that the check found to be new. Submitting it again skips the request, and a
  // different one is checked afresh.
  const [verifiedEmail, setVerifiedEmail] = useState('')
  // If the kept form already contains names, the user had reached the second step, so it opens
  // there at once. The function runs on mount only.
  const [isLastStep, setIsLastStep] = useState(() => hasNames(form.getValues()))
  const [hasFailed, setHasFailed] = useState(false)

  const { setFocus } = form
  // The name field exists only in the last step, so the focus is set in an effect, after the
  // render that adds it.
  useEffect(() => {
    if (isLastStep) setFocus('firstName')
  }, [isLastStep, setFocus])

  /** Whether the form can continue with this e-mail. */
  async function verify(email: string) {
    if (email === verifiedEmail) return true
    const check = await checkEmail(email)
    if (check === 'known')
      form.setError('email', { message: label('Ref: Input error E-mail already exists') })
    // Sets the general notice, whereas a known e-mail gets its message at the field.
    if (check === 'failed') setHasFailed(true)
    if (check === 'new') setVerifiedEmail(email)
    return check === 'new'
  }

  async function send({ email, firstName, lastName, password }: AccountForm, caller: Caller) {
    const { ok } = await dispatch(
      register({ email, firstName, lastName, password }, { useErrorBoundary: 'reportOnly' }),
    )
    setHasFailed(!ok)
    // The answer may have got lost on its way: then there is an account by now, as the next check will tell.
    if (!ok) setVerifiedEmail('')
    // Nothing is stored and no page is opened if the request failed or the caller doesn't become
    // ready.
    if (!ok || !(await caller.untilReady())) return
    storeEmail(email)
    const notification = {
      look: NotificationLook.SUCCESS,
      title: label('Ref: Registration success title'),
      children: label('Ref: Registration success content'),
      dismissable: true,
    }
    navigate(pagePaths.Login, { replace: true, state: { notification } })
  }

  // Each submit takes one path: stop at the e-mail, reveal the next step, report unequal
  // passwords, or send. `isLastStep` is the value from the render, so the submit that sets it
  // doesn't go on to send.
  const submit = form.handleSubmit(async typed => {
    // Created before the first `await`, so that it refers to the page the submit came from.
    const caller = watchCaller()
    const values = trimFormValues(typed)
    setHasFailed(false)
    if (!(await verify(values.email))) return
    if (!isLastStep) setIsLastStep(true)
    else if (values.password !== values.confirmPassword) {
      form.setError('confirmPassword', { message: label('Ref: Password does not match') })
    } else await send(values, caller)
  })

  return { form, submit, isLastStep, hasFailed, dismissFailure: () => setHasFailed(false) }
}
