import { useNavigate } from 'react-router'
import { NotificationLook } from '@/components/molecules/Notification/Notification'
import { useIsOnline } from '@/helpers/hooks/useIsOnline'
import type { Label } from '@/helpers/hooks/useLabel'
import { toast } from '@/telemetry/toast'
import { useDropWorkMutation } from '../../api/auditsApi'
import { pagePaths } from '../../config'
import { toastLook } from '../../helpers/toastLook'
import { useAuditsTranslation } from '../../hooks/useAuditsTranslation'
import { useSync } from '../../hooks/useSync'
import type { AuditSurvey, Waiting } from '../../types/Audits'
import { DeletableNotice } from './DeletableNotice'

const CHANGES: Partial<Record<Waiting['kind'], string>> = {
  cancellation: 'Ref: Cancel audit',
  'new location': 'Ref: Change the location',
}

interface WaitingNoticeProps {
  survey: AuditSurvey
  waiting: Waiting
  label: Label
}

/** Tells why something of the audit waits on the device, and lets the user send or delete it. */
export function WaitingNotice({ survey, waiting, label }: WaitingNoticeProps) {
  const { kind, isRefused } = waiting
  const listLabel = useAuditsTranslation('AuditInviteList')
  const navigate = useNavigate()
  const isOnline = useIsOnline()
  const { onFetchData, isLoading } = useSync(listLabel)
  const [dropWork] = useDropWorkMutation()
  const change = CHANGES[kind]

  async function drop() {
    const { error } = await dropWork({ id: survey.inviteId, kind })
    if (error) toast.error(label('Something went wrong'), toastLook)
    else navigate(pagePaths.Module)
  }
  return (
    <DeletableNotice
      look={isRefused ? NotificationLook.ERROR : NotificationLook.DETAILS}
      title={isRefused ? label('Something went wrong') : listLabel('Ref: Audit unsynchronised')}
      actions={[
        {
          children: listLabel('Ref: synchronise data'),
          onClick: onFetchData,
          disabled: !isOnline || isLoading,
        },
      ]}
      name={change ? listLabel(change) : survey.auditName}
      onDelete={drop}
      label={label}
    >
      {change && listLabel(change)}
    </DeletableNotice>
  )
}
