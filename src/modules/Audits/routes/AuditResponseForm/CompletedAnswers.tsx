/*
 * Shows the answers of a completed audit under a success notice, followed by a second notice if
 * the server has refused a change to it.
 */
import { StatusCheckCircleIcon } from '@/assets/icons/legacy/StatusCheckCircleIcon'
import { Notification, NotificationLook } from '@/components/molecules/Notification/Notification'
import type { Label } from '@/helpers/hooks/useLabel'
import { useCompletionText } from '../../hooks/useCompletionText'
import type { AuditSurvey } from '../../types/Audits'
import { ReadOnlyAnswers } from './ReadOnlyAnswers'
import { WaitingNotice } from './WaitingNotice'

/**
 * The survey is no longer open here, so `WaitingNotice` offers to synchronise even when the
 * refused work is an answer.
 */
export function CompletedAnswers({ survey, label }: { survey: AuditSurvey; label: Label }) {
  const notice = (
    <>
      <Notification
        look={NotificationLook.SUCCESS}
        icon={<StatusCheckCircleIcon width={20} height={20} />}
        title={useCompletionText(survey, label)}
      />
      {survey.refused && <WaitingNotice kind={survey.refused} {...{ survey, label }} />}
    </>
  )
  return <ReadOnlyAnswers {...{ survey, notice, label }} />
}
