import { useForm } from 'react-hook-form'
import { Navigate, useLocation, useNavigate } from 'react-router'
import { trimFormValues } from '@/components/atoms/Form/formHelpers'
import { BottomBarType } from '@/components/templates/BottomBar/BottomBar'
import { BottomBarPosition, Layout, MainWidth } from '@/components/templates/Layout/Layout'
import { SimplePage } from '@/components/templates/SimplePage/SimplePage'
import { useGeoCode } from '@/helpers/hooks/useGeoCode'
import { useLoginStatus } from '@/helpers/hooks/useLoginStatus'
import { useUnsentInput } from '@/helpers/hooks/useUnsentInput'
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
  const { unsentValues } = (useLocation().state ?? {}) as { unsentValues?: TroubleForm }
  const [createFeedback, feedback] = useCreateFeedbackMutation()
  const [sendSupportEmail, supportEmail] = useSendSupportEmailMutation()
  const { control, handleSubmit, formState } = useForm<TroubleForm>({
    mode: 'onChange',
    defaultValues: { ...getEmptyForm(), email: toEmail(user.username), geography, ...unsentValues },
  })
  useUnsentInput(formState.isDirty)

  const submit = handleSubmit(async typed => {
    const values = trimFormValues(typed)
    const languageCode = user.preferredLanguage?.languageCode ?? 'en-US'
    const { error } = troubleLoggingInConfig.submitAsFeedback
      ? await createFeedback(toFeedback(values, languageCode, label))
      : await sendSupportEmail(toSupportEmail(values))
    // Going back from the failure page restores the input.
    if (error) navigate(pagePaths.TroubleLoggingIn, { replace: true, state: { unsentValues: typed } })
    navigate(error ? pagePaths.GenericFailurePage : pagePaths.TroubleLoggingInFormSuccessPage)
  })
  if (isLoggedIn) return <Navigate to={pagePaths.Home} replace />
  const send = {
    label: label('submit', { textTransform: 'capitalize' }),
    action: submit,
    loading: feedback.isLoading || supportEmail.isLoading,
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
