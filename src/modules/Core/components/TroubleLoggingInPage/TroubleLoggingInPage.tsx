/*
 * Lets a user who can't log in report the problem. The form starts with what is already known of
 * the user, TroubleFields renders its inputs, and `submit` turns the valid values into either a
 * feedback entry or a support email, as the brand's configuration says. `useKeptSending` runs the
 * request and reports the result to `show`, which opens the success or the failure page.
 */
import { Navigate, useNavigate } from 'react-router'
import { trimFormValues } from '@/components/atoms/Form/formHelpers'
import { BottomBarType } from '@/components/templates/BottomBar/BottomBar'
import { BottomBarPosition, Layout, MainWidth } from '@/components/templates/Layout/Layout'
import { SimplePage } from '@/components/templates/SimplePage/SimplePage'
import { useGeoCode } from '@/helpers/hooks/useGeoCode'
import { useKeptForm } from '@/helpers/hooks/useKeptForm'
import { useKeptSending } from '@/helpers/hooks/useKeptSending'
import { useLoginStatus } from '@/helpers/hooks/useLoginStatus'
import { useCreateFeedbackMutation } from '@/modules/Feedback/frontDoor'
import { useSendSupportEmailMutation } from '../../api/account/accountApi'
import { pagePaths } from '../../config'
import { toEmail } from '../../helpers/login.helper'
import { useCoreTranslation } from '../../hooks/useCoreTranslation'
import { troubleLoggingInConfig } from '../../pageConfig'
import { FormCard } from '../FormCard/FormCard'
import { TroubleFields } from './TroubleFields'
import { getEmptyForm, toFeedback, toSupportEmail, type TroubleForm } from './troubleReport'

export default function TroubleLoggingInPage() {
  const label = useCoreTranslation('TroubleLoggingInPage')
  const navigate = useNavigate()
  const { isLoggedIn, user } = useLoginStatus()
  const { currentGeoCode: geography } = useGeoCode()
  const [createFeedback] = useCreateFeedbackMutation()
  const [sendSupportEmail] = useSendSupportEmailMutation()
  // The order of the spreads matters: the empty form comes first, so that the known email and
  // geography replace its empty strings. With the mode "onChange", validity is updated while the
  // user types, which the submit button depends on.
  const { form, input } = useKeptForm<TroubleForm>(pagePaths.TroubleLoggingIn, {
    mode: 'onChange',
    defaultValues: { ...getEmptyForm(), email: toEmail(user.username), geography },
  })
  const { control, handleSubmit, formState } = form
  const { sendKept, isSending } = useKeptSending(input, {
    show: isSent =>
      navigate(isSent ? pagePaths.TroubleLoggingInFormSuccessPage : pagePaths.GenericFailurePage),
    failureText: label('Something went wrong'),
    isPublic: true,
  })

  // `handleSubmit` calls this only with valid values. The request is passed as a function, so it
  // is `sendKept` that starts it. A user without a preferred language is reported with "en-US".
  const submit = handleSubmit(async typed => {
    const values = trimFormValues(typed)
    const languageCode = user.preferredLanguage?.languageCode ?? 'en-US'
    await sendKept(() =>
      troubleLoggingInConfig.submitAsFeedback
        ? createFeedback(toFeedback(values, languageCode, label))
        : sendSupportEmail(toSupportEmail(values)),
    )
  })
  // Has to stay below the hooks, as React needs the same hooks to run in each render.
  if (isLoggedIn) return <Navigate to={pagePaths.Home} replace />
  // The button runs the same `submit` as the form itself, so both ways of sending validate and
  // trim alike.
  const send = {
    label: label('submit', { textTransform: 'capitalize' }),
    action: submit,
    loading: isSending,
    disabled: !formState.isValid,
    isClickDisabled: true,
  }
  return (
    <SimplePage title={label('Ref: Page title')} withNavBar={false} hideAllWidgets>
      <Layout
        mainWidth={MainWidth.WIDE}
        bottomBar={{
          type: BottomBarType.ACTIONS_BAR,
          position: BottomBarPosition.STATIC,
          actions: [send],
        }}
      >
        <FormCard onSubmit={submit}>
          <TroubleFields control={control} label={label} />
        </FormCard>
      </Layout>
    </SimplePage>
  )
}
