/*
 * Words the notice for a cancelled audit and leaves the layout to `AuditError`, without a retry.
 */
import type { Label } from '@/helpers/hooks/useLabel'
import { useAuditsTranslation } from '../../hooks/useAuditsTranslation'
import { AuditError } from './AuditError'

interface CancelledProps {
  title: string
  /** The audit's name. */
  name: string
  label: Label
}

export function Cancelled({ title, name, label }: CancelledProps) {
  const labelStatus = useAuditsTranslation('AuditInviteList')
  // An empty name is dropped before joining, so the text is then the status alone, with no leading
  // colon.
  const text = [name, labelStatus('Ref: status2')].filter(Boolean).join(': ')
  return <AuditError title={title} text={text} label={label} />
}
