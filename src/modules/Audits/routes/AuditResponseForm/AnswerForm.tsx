import { useForm } from 'react-hook-form'
import { AuditFormIllustration } from '@/assets/illustrations/AuditFormIllustration'
import { SendingFailed } from '@/components/molecules/SendingFailed/SendingFailed'
import type { Label } from '@/helpers/hooks/useLabel'
import { isOnPages } from '@/helpers/keptInput'
import { toast } from '@/telemetry/toast'
import { useCreateAuditSurveyResponseMutation } from '../../api/auditsApi'
import { FormColumns } from '../../components/FormColumns/FormColumns'
import { FormErrors } from '../../components/FormErrors/FormErrors'
import { toAnswerValues, toSurveyResponse } from '../../helpers/answerFields'
import { getAuditPath } from '../../helpers/getAuditPath'
import { toastLook } from '../../helpers/toastLook'
import { useDraftKeeping } from '../../hooks/useDraft'
import type { AuditResponseDraft } from '../../offline/drafts'
import type { AuditSurvey } from '../../types/Audits'
import { Questions } from './Questions'
import { SurveyHeading } from './SurveyHeading'

interface AnswerFormProps {
  /** The id under which the audit was opened. */
  id: string
  survey: AuditSurvey
  draft: AuditResponseDraft
  label: Label
  onAnswered: () => void
}

/** The questions, to be answered. What is entered stays on the device until the answer has been taken. */
export function AnswerForm({ id, survey, draft, label, onAnswered }: AnswerFormProps) {
  const form = useForm<AuditResponseDraft>({ defaultValues: { ...toAnswerValues(survey), ...draft } })
  const endDraft = useDraftKeeping(id, draft, form)
  const [sendAnswer, { isLoading, isError, reset }] = useCreateAuditSurveyResponseMutation()
  const { control } = form

  const submit = form.handleSubmit(async values => {
    const { error } = await sendAnswer(toSurveyResponse(survey, values))
    if (!error) {
      onAnswered()
      await endDraft()
    } else if (!isOnPages(getAuditPath(id))) toast.error(label('Something went wrong'), toastLook)
  })

  return (
    <FormColumns
      notices={
        <>
          <FormErrors control={control} title={label('Ref: form error')} />
          {isError && <SendingFailed onDismiss={reset} />}
          <SurveyHeading survey={survey} label={label} />
        </>
      }
      illustration={<AuditFormIllustration />}
      isLoading={isLoading}
      onSubmit={submit}
      label={label}
    >
      <Questions items={survey.questions} isComplete={false} {...{ control, label }} />
    </FormColumns>
  )
}
