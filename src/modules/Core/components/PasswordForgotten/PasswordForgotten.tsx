/*
 * Asks for an e-mail address and requests the message for resetting the password. The form and its
 * sending are tied together through the input handle, which useKeptForm returns and useKeptSending
 * takes. After a successful request the address travels in the navigation state to the page that
 * confirms the sending; after a failure the user stays here and sees a notice that can be
 * dismissed.
 */
import { useNavigate } from 'react-router'
import { SubmitButton } from '@/components/atoms/Form/SubmitButton'
import { EmailInput } from '@/components/atoms/Input/EmailInput'
import { SendingFailed } from '@/components/molecules/SendingFailed/SendingFailed'
import { APP_NAME } from '@/config/settings'
import { useKeptForm } from '@/helpers/hooks/useKeptForm'
import { useKeptSending } from '@/helpers/hooks/useKeptSending'
import { useSendForgottenEmailMutation } from '../../api/password/passwordApi'
import { pagePaths } from '../../config'
import { getStoredEmail } from '../../helpers/login.helper'
import { useCoreTranslation } from '../../hooks/useCoreTranslation'
import { AccessTemplate } from '../AccessTemplate/AccessTemplate'
import { FormCard } from '../FormCard/FormCard'

export default function PasswordForgotten() {
  const label = useCoreTranslation('PasswordForgotten')
  const navigate = useNavigate()
  const [sendForgottenEmail] = useSendForgottenEmailMutation()
  const { form, input } = useKeptForm(pagePaths.PasswordForgotten, {
    mode: 'onChange',
    defaultValues: { email: getStoredEmail() },
  })
  const { control, formState, handleSubmit } = form
  // Only a successful sending leaves the page. With isSent false nothing is navigated, and the
  // failure shows through hasFailed.
  const { sendKept, isSending, hasFailed, dismissFailure } = useKeptSending(input, {
    show: (isSent, sent?: { email: string }) => {
      if (isSent) navigate(pagePaths.ResetEmailSent, { state: sent })
    },
    failureText: label('Ref: Something happened'),
    isPublic: true,
  })
  // The button and the form card share this handler. handleSubmit calls the inner function only if
  // the fields are valid, so nothing is sent otherwise.
  const submit = handleSubmit(values =>
    sendKept(async () => {
      // Trimmed once and reused, so the address in the request and the one handed on are the same.
      const sent = { email: values.email.trim() }
      const { error } = await sendForgottenEmail(sent)
      // The mutation's own data is dropped: the next page needs the address that was used, not the
      // server's answer.
      return { error, data: sent }
    }),
  )
  return (
    <AccessTemplate
      title={label('Ref: Page title')}
      actions={
        <SubmitButton disabled={!formState.isValid} loading={isSending} onClick={submit}>
          {label('Continue')}
        </SubmitButton>
      }
    >
      {hasFailed && <SendingFailed message={label('Ref: Something happened')} onDismiss={dismissFailure} />}
      <FormCard onSubmit={submit}>
        <EmailInput
          control={control}
          name="email"
          labelFunc={label}
          inputLabel={label('email')}
          inputMsg={label('Ref: Provide email', { replace: { app_name: APP_NAME } })}
          autocomplete="email"
          required
        />
      </FormCard>
    </AccessTemplate>
  )
}
