import { Notification, NotificationLook } from '@/components/molecules/Notification/Notification'
import type { Label } from '@/helpers/hooks/useLabel'
import { useCoreTranslation } from '@/modules/Core/hooks/useCoreTranslation'
import type { AuditQuestion, AuditSurvey } from '../../types/Audits'

/** Only what users see of the questions: the stored copies may differ in the rest. */
const toText = (questions: AuditQuestion[]) =>
  JSON.stringify(
    questions.map(({ id, text, questionType, choices, maximumRating, isRequired, isCommentRequired }) =>
      [id, text, questionType, choices, maximumRating, isRequired, isCommentRequired].map(part => part || 0),
    ),
  )

interface QuestionsChangedProps {
  /** The audit with the questions that the user is answering. */
  survey: AuditSurvey
  newest: AuditSurvey
  onReload: () => void
  label: Label
}

/** Lets the user choose when to replace the questions that they are answering with the new ones. */
export function QuestionsChanged({ survey, newest, onReload, label }: QuestionsChangedProps) {
  const coreLabel = useCoreTranslation('LegalDocPage')
  if (toText(survey.questions) === toText(newest.questions)) return null
  const replace = { legal_doc_type: label('Ref: questions') }
  return (
    <Notification
      look={NotificationLook.INFO}
      title={coreLabel('Ref: Legal changed notification title', { replace })}
      actions={[{ children: label('Ref: Reload'), onClick: onReload }]}
    />
  )
}
