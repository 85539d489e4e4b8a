/*
 * Error notice for work that the server has refused. It can be deleted after a confirmation and,
 * unless the form on the same page sends it, synchronised again. Deleting may take the user back
 * to the module's page.
 */
import { useNavigate } from 'react-router'
import { NotificationLook } from '@/components/molecules/Notification/Notification'
import { useIsOnline } from '@/helpers/hooks/useIsOnline'
import type { Label } from '@/helpers/hooks/useLabel'
import { watchCaller } from '@/helpers/watchCaller'
import { pagePaths } from '../../config'
import { useAuditsTranslation } from '../../hooks/useAuditsTranslation'
import { useDropWork } from '../../hooks/useDropWork'
import { useSync } from '../../hooks/useSync'
import { AuditStatus, type AuditSurvey, type WorkKind } from '../../types/Audits'
import { DeletableNotice } from './DeletableNotice'

/**
 * Kinds without an entry, new audits and answers, show no text in the notice, and the confirmation
 * names the audit instead.
 */
const CHANGES: Partial<Record<WorkKind, string>> = {
  cancellation: 'Ref: Cancel audit',
  'new location': 'Ref: Change the location',
}

interface WaitingNoticeProps {
  survey: AuditSurvey
  kind: WorkKind
  label: Label
}

/** Tells what the server has refused, and lets the user send it again or delete it. */
export function WaitingNotice({ survey, kind, label }: WaitingNoticeProps) {
  const listLabel = useAuditsTranslation('AuditInviteList')
  const navigate = useNavigate()
  const isOnline = useIsOnline()
  const { onFetchData, isLoading } = useSync(listLabel)
  const { drop } = useDropWork(survey.inviteId, label)
  const change = CHANGES[kind]
  // An answer that the user can change is sent with the form.
  const isInForm = kind === 'answer' && survey.state === AuditStatus.OPEN
  // Disabled while offline or while a synchronisation is already loading, so a second press can't
  // start another.
  const synchronise = {
    children: listLabel('Ref: synchronise data'),
    onClick: onFetchData,
    disabled: !isOnline || isLoading,
  }

  return (
    <DeletableNotice
      look={NotificationLook.ERROR}
      title={label('Something went wrong')}
      actions={isInForm ? [] : [synchronise]}
      name={change ? listLabel(change) : survey.auditName}
      onDelete={async () => {
        // Must be taken before the wait: a user who has moved on while the work was being dropped
        // is not pulled to another page.
        const caller = watchCaller()
        // Stays on the page if `drop` reports no success.
        if ((await drop(kind)) && caller.isOnPage()) navigate(pagePaths.Module)
      }}
      label={label}
    >
      {change && listLabel(change)}
    </DeletableNotice>
  )
}
