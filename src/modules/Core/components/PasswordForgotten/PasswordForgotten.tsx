import { useForm } from 'react-hook-form'
import { useNavigate } from 'react-router'
import { LoginIllustration } from '@/assets/illustrations/LoginIllustration'
import { Button } from '@/components/atoms/Button/Button'
import { Form } from '@/components/atoms/Form/Form'
import { EmailInput } from '@/components/atoms/Input/EmailInput'
import { Card } from '@/components/molecules/Card/Card'
import { ActionsBar } from '@/components/templates/ActionsBar/ActionsBar'
import { Column } from '@/components/templates/Column/Column'
import { Container } from '@/components/templates/Container/Container'
import { SimplePage } from '@/components/templates/SimplePage/SimplePage'
import { APP_NAME } from '@/config/settings'
import { useSendForgottenEmailMutation } from '../../api/password/passwordApi'
import { pagePaths } from '../../config'
import { getStoredEmail } from '../../helpers/login.helper'
import { useCoreTranslation } from '../../hooks/useCoreTranslation'
import { SendingFailed } from '../SendingFailed/SendingFailed'

/** Asks for the e-mail that lets a user set a new password. */
export default function PasswordForgotten() {
  const label = useCoreTranslation('PasswordForgotten')
  const navigate = useNavigate()
  const [sendForgottenEmail, { isLoading, isError, reset }] = useSendForgottenEmailMutation()
  const { control, formState, handleSubmit } = useForm({
    mode: 'onChange',
    defaultValues: { email: getStoredEmail() },
  })
  const submit = handleSubmit(async values => {
    const email = values.email.trim()
    const { error } = await sendForgottenEmail({ email })
    if (!error) navigate(pagePaths.ResetEmailSent, { state: { email } })
  })
  return (
    <SimplePage title={label('Ref: Page title')} withNavBar={false} hideAllWidgets>
      <Container.Centered>
        <Column.Main>
          {isError && <SendingFailed message={label('Ref: Something happened')} onDismiss={reset} />}
          <Card>
            <Form onSubmit={submit}>
              <EmailInput
                control={control}
                name="email"
                labelFunc={label}
                inputLabel={label('email')}
                inputMsg={label('Ref: Provide email', { replace: { app_name: APP_NAME } })}
                autocomplete="email"
                required
              />
            </Form>
          </Card>
        </Column.Main>
        <Column.Complementary>
          <LoginIllustration />
        </Column.Complementary>
        <ActionsBar>
          <Button disabled={!formState.isValid} loading={isLoading} onClick={submit}>
            {label('Continue')}
          </Button>
        </ActionsBar>
      </Container.Centered>
    </SimplePage>
  )
}
