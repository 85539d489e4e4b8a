/*
 * Shows the user's own answer to an audit that closed without it, under a sticky error notice that
 * gives the reason and a way to delete the answer.
 */
import { NotificationLook } from '@/components/molecules/Notification/Notification'
import type { Label } from '@/helpers/hooks/useLabel'
import { useAuditsTranslation } from '../../hooks/useAuditsTranslation'
import { useCompletionText } from '../../hooks/useCompletionText'
import { AuditStatus, type AuditSurvey, type AuditSurveyResponse } from '../../types/Audits'
import { DeletableNotice } from './DeletableNotice'
import { ReadOnlyAnswers } from './ReadOnlyAnswers'

interface UnsentAnswerProps {
  /** The audit as the server has it. */
  survey: AuditSurvey
  /** The user's own answer. */
  answer: AuditSurveyResponse
  onDelete: () => unknown
  label: Label
}

/**
 * A removed audit is reported as not found whatever its state. A cancelled one, state 2, reads the
 * label `Ref: status2`.
 */
function useReason(survey: AuditSurvey, label: Label) {
  const listLabel = useAuditsTranslation('AuditInviteList')
  // Fetched before the returns although only the last one uses it, because hooks must run in the
  // same order on each render.
  const completionText = useCompletionText(survey, label)
  if (survey.isRemoved) return label('Ref: Not found text')
  return survey.state === AuditStatus.CANCELLED ? listLabel(`Ref: status${survey.state}`) : completionText
}

/** An answer that was sent too late. It can be read until the user deletes it. */
export function UnsentAnswer({ survey, answer, onDelete, label }: UnsentAnswerProps) {
  const notice = (
    <DeletableNotice
      look={NotificationLook.ERROR}
      isSticky
      title={label('Something went wrong')}
      name={survey.auditName}
      {...{ onDelete, label }}
    >
      {useReason(survey, label)}
    </DeletableNotice>
  )
  // Puts the user's answer in place of the server's response in a copy, so the survey itself stays
  // unchanged.
  return <ReadOnlyAnswers survey={{ ...survey, response: answer }} notice={notice} label={label} />
}
