import { Alert } from '@/components/molecules/Alert/Alert'
import type { Label } from '@/helpers/hooks/useLabel'

interface MissingInfoPopupProps {
  show: boolean
  /** The names of the fields that are still empty. */
  missingInfo: string[]
  /** Text keys for fields with a message of their own, by field name. */
  msgCodes?: Record<string, string>
  onDidDismiss?: () => void
  label: Label
}

export const MissingInfoPopup = ({
  show,
  missingInfo,
  msgCodes = {},
  onDidDismiss,
  label,
}: MissingInfoPopupProps) => (
  <Alert
    className="popup-warning"
    isOpen={show && missingInfo.length > 0}
    header={label('Ref: Popup header for missing required fields in a form')}
    message={missingInfo.map(name => (
      <p key={name}>{label(msgCodes[name] ?? 'Ref: Required field', { replace: { ref: label(name) } })}</p>
    ))}
    buttons={[label('ok', { textTransform: 'capitalize' })]}
    onDismiss={onDidDismiss}
  />
)
