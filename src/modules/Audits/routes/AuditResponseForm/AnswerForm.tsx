import type { FormEvent, ReactNode } from 'react'
import { useForm } from 'react-hook-form'
import { AuditFormIllustration } from '@/assets/illustrations/AuditFormIllustration'
import type { Label } from '@/helpers/hooks/useLabel'
import { isOnPages } from '@/helpers/keptInput'
import { toast } from '@/telemetry/toast'
import { FormColumns } from '../../components/FormColumns/FormColumns'
import { FormErrors } from '../../components/FormErrors/FormErrors'
import { toAnswerValues, toSurveyResponse } from '../../helpers/answerFields'
import { getAuditPath } from '../../helpers/getAuditPath'
import { toastLook } from '../../helpers/toastLook'
import { useDraftKeeping } from '../../hooks/useDraft'
import { useFirstQuestions } from '../../hooks/useFirstQuestions'
import { type AuditResponseDraft, isEmptyDraft, type StoredDraft } from '../../offline/drafts'
import type { AuditSurvey, AuditSurveyResponse } from '../../types/Audits'
import { Questions } from './Questions'
import { QuestionsChanged } from './QuestionsChanged'
import { SurveyHeading } from './SurveyHeading'

interface AnswerFormProps {
  /** The id in the URL, which may be a former local one. */
  id: string
  survey: AuditSurvey
  draft: StoredDraft
  sendAnswer: (answer: AuditSurveyResponse) => PromiseLike<{ error?: unknown }>
  isLoading: boolean
  /** The message that the answer could not be sent. */
  failure: ReactNode
  /** The latest version of the audit. Its questions may have changed since the user began to answer. */
  newest: AuditSurvey | undefined
  /** Called with the audit whose questions the user begins to answer. */
  onBegin: (survey: AuditSurvey) => void
  label: Label
}

/** The answers are stored on the device until the server has accepted them. */
export function AnswerForm(props: AnswerFormProps) {
  const { id, survey, draft, sendAnswer, isLoading, failure, newest, onBegin, label } = props
  const hasDraft = draft.unread.length > 0 || !isEmptyDraft(draft.values)
  const form = useForm<AuditResponseDraft>({
    defaultValues: hasDraft ? draft.values : toAnswerValues(survey),
  })
  const { unread, endDraft } = useDraftKeeping(id, form, draft, () => onBegin(survey))
  const { control } = form
  const { questions, renderAll } = useFirstQuestions(survey.questions)

  const submit = form.handleSubmit(async values => {
    const { error } = await sendAnswer(toSurveyResponse(survey, values))
    if (!error) await endDraft()
    else if (!isOnPages(getAuditPath(id))) toast.error(label('Something went wrong'), toastLook)
  })

  return (
    <FormColumns
      notices={
        <>
          <FormErrors control={control} title={label('Ref: form error')} />
          {failure}
          {newest && <QuestionsChanged {...{ survey, newest, label }} onReload={() => onBegin(newest)} />}
          <SurveyHeading survey={survey} label={label} />
        </>
      }
      illustration={<AuditFormIllustration />}
      isLoading={isLoading}
      onSubmit={(event?: FormEvent) => {
        renderAll()
        return submit(event)
      }}
      label={label}
    >
      <Questions items={questions} isComplete={false} {...{ unread, control, label }} />
    </FormColumns>
  )
}
