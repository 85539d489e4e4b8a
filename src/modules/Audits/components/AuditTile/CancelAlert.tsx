/*
 * Asks for confirmation before an invite is cancelled. It keeps no state: the caller opens it
 * through `isOpen` and closes it in `onDismiss`. The first button carries no handler, so
 * `onConfirm` is tied to the second one alone.
 */
import { Alert } from '@/components/molecules/Alert/Alert'
import type { Label } from '@/helpers/hooks/useLabel'

interface CancelAlertProps {
  isOpen: boolean
  onDismiss: () => void
  onConfirm: () => unknown
  label: Label
}

export const CancelAlert = ({ isOpen, onDismiss, onConfirm, label }: CancelAlertProps) => (
  <Alert
    isOpen={isOpen}
    onDismiss={onDismiss}
    header={label('Ref: Cancel audit')}
    message={label('Ref: Cancel audit confirmation')}
    buttons={[
      { text: label('Ref: Cancel audit invite'), 'data-testid': 'audit-tile-cancel-modal-cancel' },
      { text: label('Ref: Confirm'), handler: onConfirm, 'data-testid': 'audit-tile-cancel-modal-confirm' },
    ]}
    data-testid="audit-tile-cancel-modal"
  />
)
