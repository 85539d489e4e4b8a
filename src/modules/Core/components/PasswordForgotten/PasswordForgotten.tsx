import { useForm } from 'react-hook-form'
import { useNavigate } from 'react-router'
import { SubmitButton } from '@/components/atoms/Form/SubmitButton'
import { EmailInput } from '@/components/atoms/Input/EmailInput'
import { SendingFailed } from '@/components/molecules/SendingFailed/SendingFailed'
import { APP_NAME } from '@/config/settings'
import { useUnsentInput } from '@/helpers/hooks/useUnsentInput'
import { useSendForgottenEmailMutation } from '../../api/password/passwordApi'
import { pagePaths } from '../../config'
import { getStoredEmail } from '../../helpers/login.helper'
import { useCoreTranslation } from '../../hooks/useCoreTranslation'
import { AccessTemplate } from '../AccessTemplate/AccessTemplate'
import { FormCard } from '../FormCard/FormCard'

export default function PasswordForgotten() {
  const label = useCoreTranslation('PasswordForgotten')
  const navigate = useNavigate()
  const [sendForgottenEmail, { isLoading, isError, reset }] = useSendForgottenEmailMutation()
  const { control, formState, handleSubmit } = useForm({
    mode: 'onChange',
    defaultValues: { email: getStoredEmail() },
  })
  useUnsentInput(formState.isDirty)

  const submit = handleSubmit(async values => {
    const email = values.email.trim()
    const { error } = await sendForgottenEmail({ email })
    if (!error) navigate(pagePaths.ResetEmailSent, { state: { email } })
  })
  return (
    <AccessTemplate
      title={label('Ref: Page title')}
      actions={
        <SubmitButton disabled={!formState.isValid} loading={isLoading} onClick={submit}>
          {label('Continue')}
        </SubmitButton>
      }
    >
      {isError && <SendingFailed message={label('Ref: Something happened')} onDismiss={reset} />}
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
