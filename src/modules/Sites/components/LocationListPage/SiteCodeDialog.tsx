/*
 * Modal in which the user types a site code. The text lives here, while the error and the loading
 * state come from the parent, which checks the code and closes the modal through the onDismiss
 * passed along with it.
 */
import { useState } from 'react'
import { Form } from '@/components/atoms/Form/Form'
import { SubmitButton } from '@/components/atoms/Form/SubmitButton'
import { Input } from '@/components/atoms/Input/Input'
import { Modal } from '@/components/molecules/Modal/Modal'
import { Notification, NotificationLook } from '@/components/molecules/Notification/Notification'
import type { SiteCodeActionsProps } from './SiteCodeActions'
import { getCodeErrorText } from '../../helpers/getCodeError'
import styles from './LocationListPage.module.css'

/**
 * The scanner's props are left out, as the dialog deals with typed codes alone.
 */
interface SiteCodeDialogProps extends Omit<SiteCodeActionsProps, 'shouldScan' | 'onScanSiteCode'> {
  onDismiss: () => void
}

export function SiteCodeDialog({
  label,
  siteCodeError,
  handleCodeError,
  isSiteCodeLocked,
  onValidateSiteCode,
  onDismiss,
}: SiteCodeDialogProps) {
  const [code, setCode] = useState('')
  // Shared by the footer button and the form. The disabled button does not cover a submit from the
  // form itself, so the check for an empty code is repeated here.
  const submit = () => code && onValidateSiteCode(code, onDismiss)
  return (
    <Modal
      isOpen
      title={label('Ref: Select site with code')}
      onDismiss={onDismiss}
      footer={
        <SubmitButton fullWidth disabled={!code} loading={isSiteCodeLocked} onClick={submit}>
          {label('Validate')}
        </SubmitButton>
      }
    >
      <Form onSubmit={submit}>
        <div className={styles.codeForm}>
          {siteCodeError && (
            <Notification look={NotificationLook.ERROR} title={getCodeErrorText(label, siteCodeError)} />
          )}
          <Input
            takesFocus
            inputLabel={label('Ref: Enter site code')}
            required
            autocapitalize="none"
            value={code}
            onInputChange={text => {
              // Any edit also drops the error, because it belonged to the previous text and would
              // otherwise stand beside a code that has not been checked.
              setCode(text)
              handleCodeError()
            }}
          />
        </div>
      </Form>
    </Modal>
  )
}
