/*
 * Lets the user set a new password, asking for the old one only where the configuration says so.
 * The submit handler compares the two new entries, sends the change and then picks the outcome: a
 * message at a field, the success page or the failure page. Errors the user can correct stay on
 * the form, so the typed values are kept.
 */
import { useForm } from 'react-hook-form'
import { getRequiredFieldRules, trimFormValues } from '@/components/atoms/Form/formHelpers'
import { SubmitButton } from '@/components/atoms/Form/SubmitButton'
import { HookFormInput } from '@/components/atoms/Input/HookFormInput'
import { PasswordInput } from '@/components/atoms/Input/PasswordInput'
import { InputType } from '@/config/constants'
import { useUnsentInput } from '@/helpers/hooks/useUnsentInput'
import { watchCaller } from '@/helpers/watchCaller'
import { useAppDispatch } from '@/store/hooks'
import { changePassword } from '../../actions/account'
import { pagePaths } from '../../config'
import { useCoreTranslation } from '../../hooks/useCoreTranslation'
import { getChangePasswordConfiguration } from '../../pageConfig'
import { FormCard } from '../FormCard/FormCard'
import { AccountTemplate } from './AccountTemplate'

/**
 * This text is compared with the server's `Detail` and must match it exactly. Any difference would
 * send the user to the failure page instead.
 */
const WRONG_PASSWORD = 'Old Password is not valid'

/**
 * Also the state that `isDirty` compares with, so the form counts as unsent input once a field
 * differs from empty.
 */
const emptyForm = { currentPassword: '', password: '', confirmPassword: '' }

export default function AccountPasswordChange() {
  const label = useCoreTranslation('AccountPasswordChange')
  const dispatch = useAppDispatch()
  // When this is false, the field is not rendered, and its required rule does not block the form.
  const asksCurrentPassword = getChangePasswordConfiguration().currentPassword
  const { clearErrors, control, formState, handleSubmit, setError } = useForm({
    mode: 'onChange',
    defaultValues: emptyForm,
  })
  useUnsentInput(formState.isDirty)

  const submit = handleSubmit(async typed => {
    const { currentPassword, password, confirmPassword } = trimFormValues(typed)
    // Compared after `trimFormValues`, on the same values that are sent. A mismatch ends here,
    // before any request.
    if (password !== confirmPassword) {
      // This error is set by hand, outside the field's own rules. It concerns two fields, so
      // typing in the new password clears it too.
      setError('confirmPassword', { message: label('Ref: Password does not match') })
      return
    }
    // Spreading undefined adds nothing, so without the question the request has no `old_password`
    // at all, rather than an empty one.
    const oldPassword = asksCurrentPassword ? { old_password: currentPassword } : undefined
    // Has to be created before the request, as it notes the page that the result belongs to.
    const caller = watchCaller()
    const { ok, responseData } = await dispatch(
      changePassword({ password, ...oldPassword }, { useErrorBoundary: 'reportOnly' }),
    )
    // The answer may be null or lack `Detail`; the optional access then gives undefined, and the
    // failure counts as a general one.
    if (!ok && (responseData as { Detail?: string } | null)?.Detail === WRONG_PASSWORD) {
      setError('currentPassword', { message: label('Ref: Old password does not match') })
      return
    }
    await caller.show(ok ? pagePaths.AccountPasswordChangeSuccess : pagePaths.AccountPasswordChangeFailure)
  })

  // `ruleName` names the field in its validation message and defaults to the visible label. The
  // confirmation passes its own, as its label is a whole instruction. The new password uses
  // `PasswordInput` and is therefore not among the names.
  const passwordField = (name: 'currentPassword' | 'confirmPassword', text: string, ruleName = text) => (
    <HookFormInput
      control={control}
      name={name}
      inputType={InputType.PASSWORD}
      inputLabel={text}
      autocomplete={name === 'currentPassword' ? 'current-password' : 'new-password'}
      rules={getRequiredFieldRules(ruleName, label)}
    />
  )
  return (
    <AccountTemplate
      title={label('Password')}
      isForm
      actions={
        <SubmitButton disabled={!formState.isValid} loading={formState.isSubmitting} onClick={submit}>
          {label('Change password', { textTransform: 'capitalize' })}
        </SubmitButton>
      }
    >
      <FormCard title={label('Change your password here')} onSubmit={submit}>
        {asksCurrentPassword && passwordField('currentPassword', label('Your old password'))}
        <PasswordInput
          control={control}
          name="password"
          labelFunc={label}
          inputLabel={label('Type in your new password')}
          autocomplete="new-password"
          rules={getRequiredFieldRules(label('New password'), label)}
          onInputChange={() => clearErrors('confirmPassword')}
        />
        {passwordField('confirmPassword', label('Re-type in your new password'), label('Confirm password'))}
      </FormCard>
    </AccountTemplate>
  )
}
