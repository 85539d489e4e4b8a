/*
 * Builds the logout confirmation from texts of the audit list, so it needs no `label` from its
 * caller. Opening and closing are up to the caller.
 */
import { Alert } from '@/components/molecules/Alert/Alert'
import { useAuditsTranslation } from '../../hooks/useAuditsTranslation'

interface UnsentAlertProps {
  isOpen: boolean
  onDismiss: () => void
  onConfirm: () => void
}

/** Asks before a logout deletes the unsent audits. */
export default function UnsentAlert({ isOpen, onDismiss, onConfirm }: UnsentAlertProps) {
  const label = useAuditsTranslation('AuditInviteList')
  // Cancel is a plain label without a handler; only the second button runs `onConfirm`.
  return (
    <Alert
      isOpen={isOpen}
      onDismiss={onDismiss}
      header={label('logout', { textTransform: 'capitalize' })}
      message={`${label('Ref: Page title')}: ${label('Ref: Audit unsynchronised')}`}
      buttons={[
        label('cancel', { textTransform: 'capitalize' }),
        { text: label('confirm', { textTransform: 'capitalize' }), handler: onConfirm },
      ]}
    />
  )
}
