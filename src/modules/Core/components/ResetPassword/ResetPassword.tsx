/*
 * Lets the user choose a new password through a link that carries an id, a code and a region. The
 * form checks that both inputs agree and passes the password to useReset, which sends it and then
 * shows the success or failure page. The stored region code is shared state: it is switched before
 * the request and put back if that fails.
 */
import { useForm } from 'react-hook-form'
import { trimFormValues } from '@/components/atoms/Form/formHelpers'
import { SubmitButton } from '@/components/atoms/Form/SubmitButton'
import { LOCAL_STORAGE_KEYS } from '@/config/constants'
import { useQueryParams } from '@/helpers/hooks/useQueryParams'
import { useUnsentInput } from '@/helpers/hooks/useUnsentInput'
import { usePathParams } from '@/helpers/routing/RouteSwitch'
import { watchCaller } from '@/helpers/watchCaller'
import { useResetEmailMutation } from '../../api/password/passwordApi'
import { pagePaths } from '../../config'
import { toRegionCode } from '../../helpers/toRegionCode'
import { useCoreTranslation } from '../../hooks/useCoreTranslation'
import { AccessTemplate } from '../AccessTemplate/AccessTemplate'
import { FormCard } from '../FormCard/FormCard'
import { NewPasswordFields } from '../PasswordFields/NewPasswordFields'

const { CURRENT_REGION_CODE } = LOCAL_STORAGE_KEYS

/** Sends the new password to the region in the link, which stays selected only if that succeeds. */
function useReset() {
  const { id } = usePathParams<'id'>()
  const query = useQueryParams()
  const [resetEmail] = useResetEmailMutation()

  return async (password: string) => {
    // Has to be read before the next line overwrites it, as it is needed for the way back.
    const ownRegion = localStorage.getItem(CURRENT_REGION_CODE) ?? ''
    localStorage.setItem(CURRENT_REGION_CODE, toRegionCode(query.get('regionCode')))
    const caller = watchCaller()
    // Encoding keeps reserved characters from being read as part of an address: "a/b" becomes
    // "a%2Fb". A link without a code sends an empty one.
    const { error } = await resetEmail({
      id: encodeURIComponent(id),
      securityCode: encodeURIComponent(query.get('code') ?? ''),
      password,
    })
    // Restored before the failure page is shown, so that page already runs with the user's own
    // region.
    if (error) localStorage.setItem(CURRENT_REGION_CODE, ownRegion)
    // Awaited, so the button keeps its loading state until the next page has been dealt with.
    await caller.show(error ? pagePaths.ResetPasswordFailure : pagePaths.ResetPasswordSuccess)
  }
}

/** The target of the link in the e-mail. */
export default function ResetPassword() {
  const label = useCoreTranslation('ResetPassword')
  const reset = useReset()
  const { control, clearErrors, formState, handleSubmit, setError } = useForm({
    mode: 'onChange',
    defaultValues: { password: '', confirmPassword: '' },
  })
  useUnsentInput(formState.isDirty)

  const submit = handleSubmit(async typed => {
    const { password, confirmPassword } = trimFormValues(typed)
    // The field rules only require input, so the two values are compared here. The same processed
    // values are compared and sent. On a mismatch nothing is sent, and the error stays until the
    // user corrects it or returns to the first input.
    if (password === confirmPassword) await reset(password)
    else setError('confirmPassword', { message: label('Ref: Password does not match') })
  })
  return (
    <AccessTemplate
      title={label('Enter your new password')}
      hasBackLink={false}
      actions={
        <SubmitButton disabled={!formState.isValid} loading={formState.isSubmitting} onClick={submit}>
          {label('Validate')}
        </SubmitButton>
      }
    >
      <FormCard onSubmit={submit}>
        <NewPasswordFields control={control} clearErrors={clearErrors} label={label} />
      </FormCard>
    </AccessTemplate>
  )
}
