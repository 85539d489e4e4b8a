/*
 * Puts the question of a stay's action into an alert, with the action's type as the text key of
 * the header and its msgCode as that of the message. Only the Ok of an active action calls
 * onConfirm; the single Ok of an inactive one has no handler.
 */
import { Alert } from '@/components/molecules/Alert/Alert'
import { useAccomodationTranslation } from '../../hooks/useAccomodationTranslation'
import type { StayAction } from '../../types/stay'

interface ActionQuestionProps {
  action: StayAction
  isOpen: boolean
  onConfirm: () => void
  onDismiss: () => void
}

/** Asks for confirmation. An action that has become inactive since the press can only be dismissed. */
export function ActionQuestion({ action, isOpen, onConfirm, onDismiss }: ActionQuestionProps) {
  const label = useAccomodationTranslation('StayDetails')
  const { type, msgCode, msgParams, isActive } = action
  return (
    <Alert
      isOpen={isOpen}
      className="popup-warning"
      header={label(type)}
      message={label(msgCode, { replace: msgParams })}
      buttons={isActive ? ['Cancel', { text: 'Ok', handler: onConfirm }] : ['Ok']}
      onDismiss={onDismiss}
      data-testid={`stay-details-action-${type}-alert`}
    />
  )
}
