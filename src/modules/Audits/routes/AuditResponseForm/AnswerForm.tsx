import type { FormEvent, ReactNode } from 'react'
import { useForm } from 'react-hook-form'
import { AuditFormIllustration } from '@/assets/illustrations/AuditFormIllustration'
import type { Label } from '@/helpers/hooks/useLabel'
import { FormColumns } from '../../components/FormColumns/FormColumns'
import { FormErrors } from '../../components/FormErrors/FormErrors'
import { toAnswerValues, toSurveyResponse } from '../../helpers/answerFields'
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
  /** Calls `onSent` once the answer has arrived or is queued. */
  sendAnswer: (answer: AuditSurveyResponse, onSent: () => Promise<void>) => Promise<void>
  isLoading: boolean
  /** The message that the answer could not be sent, or why it waits. */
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
  const { unread, keepQuestions, endDraft } = useDraftKeeping(form, {
    id,
    survey,
    draft,
    onChange: () => onBegin(survey),
  })
  const { control } = form
  const { questions, renderAll } = useFirstQuestions(survey.questions)

  const submit = form.handleSubmit(values => sendAnswer(toSurveyResponse(survey, values), endDraft))

  return (
    <FormColumns
      notices={
        <>
          <FormErrors control={control} title={label('Ref: form error')} />
          {failure}
          {newest && (
            <QuestionsChanged
              onReload={() => {
                keepQuestions(newest)
                onBegin(newest)
              }}
              {...{ survey, newest, label }}
            />
          )}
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
      <Questions items={questions} isComplete={false} isSending={isLoading} {...{ unread, control, label }} />
    </FormColumns>
  )
}
