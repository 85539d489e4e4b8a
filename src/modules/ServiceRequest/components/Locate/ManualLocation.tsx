/*
 * Dialog with one text field, for a place that isn't picked from the list. The typed text lives
 * here and reaches the form only through `onConfirm`, so cancelling leaves the form as it was.
 */
import { useState } from 'react'
import { Alert } from '@/components/molecules/Alert/Alert'
import { useServiceRequestTranslation } from '../../hooks/useServiceRequestTranslation'

interface ManualLocationProps {
  isOpen: boolean
  /** The text that the user has entered before. */
  roomText: string
  onConfirm: (roomText: string) => void
  onDismiss: () => void
}

/** Lets the user type a location. While the dialog is closed, it keeps the text. */
export function ManualLocation({ isOpen, roomText, onConfirm, onDismiss }: ManualLocationProps) {
  const label = useServiceRequestTranslation('Locate')
  // Starts with the saved text. Later changes of `roomText` don't reach the field, as useState
  // reads its argument on the first render alone.
  const [text, setText] = useState(roomText)
  const title = label('Ref: Location name')
  return (
    <Alert
      isOpen={isOpen}
      header={label('Ref: Enter Location name')}
      inputs={[
        {
          name: 'roomText',
          placeholder: title,
          attributes: { title, value: text, onInputChange: setText },
        },
      ]}
      buttons={[
        {
          text: label('cancel', { textTransform: 'capitalize' }),
          'data-testid': 'service-request-manual-location-cancel-action',
        },
        {
          text: label('confirm', { textTransform: 'capitalize' }),
          // Empty text fails the test, so it is neither stored nor takes the user to the next
          // step.
          handler: () => {
            if (/^\S/.test(text)) onConfirm(text)
          },
          'data-testid': 'service-request-manual-location-confirm-action',
        },
      ]}
      onDismiss={onDismiss}
      data-testid="service-request-manual-location-modal"
    />
  )
}
