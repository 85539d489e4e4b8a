import { useState } from 'react'
import { Alert } from '@/components/molecules/Alert/Alert'
import { Notification, NotificationLook } from '@/components/molecules/Notification/Notification'
import type { Label } from '@/helpers/hooks/useLabel'
import { useAuditsTranslation } from '../../hooks/useAuditsTranslation'
import { useCompletionText } from '../../hooks/useCompletionText'
import { AuditStatus, type AuditSurvey, type AuditSurveyResponse } from '../../types/Audits'
import { ReadOnlyAnswers } from './ReadOnlyAnswers'

interface UnsentAnswerProps {
  /** The audit as the server has it. */
  survey: AuditSurvey
  /** The user's own answer. */
  answer: AuditSurveyResponse
  onDelete: () => unknown
  label: Label
}

/** An answer that was sent too late. It can be read until the user deletes it. */
export function UnsentAnswer({ survey, answer, onDelete, label }: UnsentAnswerProps) {
  const [isAsking, setIsAsking] = useState(false)
  const listLabel = useAuditsTranslation('AuditInviteList')
  const completionText = useCompletionText(survey, label)
  const isCancelled = survey.state === AuditStatus.CANCELLED
  const notice = (
    <Notification
      look={NotificationLook.ERROR}
      title={label('Something went wrong')}
      actions={[{ children: label('Delete'), onClick: () => setIsAsking(true) }]}
    >
      {isCancelled ? listLabel(`Ref: status${survey.state}`) : completionText}
    </Notification>
  )
  return (
    <>
      <ReadOnlyAnswers survey={{ ...survey, response: answer }} notice={notice} label={label} />
      <Alert
        isOpen={isAsking}
        onDismiss={() => setIsAsking(false)}
        header={label('Delete')}
        message={survey.auditName}
        buttons={[{ text: label('cancel') }, { text: label('confirm'), handler: onDelete }]}
      />
    </>
  )
}
