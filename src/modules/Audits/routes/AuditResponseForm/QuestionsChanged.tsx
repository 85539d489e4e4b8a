import { Notification, NotificationLook } from '@/components/molecules/Notification/Notification'
import type { Label } from '@/helpers/hooks/useLabel'
import { useCoreTranslation } from '@/modules/Core/hooks/useCoreTranslation'
import type { AuditQuestion, AuditSurvey } from '../../types/Audits'

/** What a user sees of the questions: the device's copies of them differ in the rest. */
const toText = (questions: AuditQuestion[]) =>
  JSON.stringify(
    questions.map(({ id, text, questionType, choices, maximumRating, isRequired, isCommentRequired }) =>
      [id, text, questionType, choices, maximumRating, isRequired, isCommentRequired].map(part => part || 0),
    ),
  )

interface QuestionsChangedProps {
  /** With the questions that the user is answering. */
  survey: AuditSurvey
  newest: AuditSurvey
  onReload: () => void
  label: Label
}

/** Leaves it to the user when other questions take the place of those being answered. */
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
