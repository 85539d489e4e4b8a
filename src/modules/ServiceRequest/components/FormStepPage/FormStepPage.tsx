import { type ReactNode, useState } from 'react'
import { SubmitButton } from '@/components/atoms/Form/SubmitButton'
import { Alert } from '@/components/molecules/Alert/Alert'
import { useWithFiles } from '@/components/molecules/Attachments/pendingFiles'
import { StepPage } from '@/components/templates/StepPage/StepPage'
import type { Label } from '@/helpers/hooks/useLabel'

interface FormStepPageProps {
  label: Label
  withNavBar?: boolean
  /** One for each field that is missing or invalid. */
  messages: string[]
  onNext: () => void
  aside?: ReactNode
  children: ReactNode
}

/** A form whose button continues if the form is complete, and otherwise shows what is missing. */
export function FormStepPage({ label, messages, onNext, ...page }: FormStepPageProps) {
  const [isAlertOpen, setIsAlertOpen] = useState(false)
  const isValid = messages.length === 0
  // Validated only once the files are there, as the user may change the form meanwhile.
  const { isWaiting, runWithFiles } = useWithFiles(() => (isValid ? onNext() : setIsAlertOpen(true)))
  return (
    <StepPage
      {...page}
      title={label('Ref: Page title')}
      actions={
        <SubmitButton loading={isWaiting} disabled={!isValid} isClickDisabled onClick={runWithFiles}>
          {label('next', { textTransform: 'capitalize' })}
        </SubmitButton>
      }
    >
      {page.children}
      <Alert
        className="popup-warning"
        isOpen={isAlertOpen}
        header={label('Ref: Required fields: header')}
        message={messages.map(message => (
          <p key={message}>{message}</p>
        ))}
        buttons={[label('ok')]}
        onDismiss={() => setIsAlertOpen(false)}
      />
    </StepPage>
  )
}
