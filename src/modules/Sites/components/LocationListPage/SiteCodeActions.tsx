/*
 * Offers two ways to reach a site by its code: scanning and typing. Looking up a code is the
 * parent's work; this component passes the code on together with a callback, and the parent calls
 * back to open the error alert or to close the dialog. Both ways share one siteCodeError, which
 * the alert and the dialog each turn into text.
 */
import { useState } from 'react'
import { QrCodeIcon } from '@/assets/icons/legacy/QrCodeIcon'
import { Button, ButtonLook } from '@/components/atoms/Button/Button'
import { Alert } from '@/components/molecules/Alert/Alert'
import { QrCodeReader, type QrScanResult } from '@/components/molecules/QrCodeReader/QrCodeReader'
import type { Label } from '@/helpers/hooks/useLabel'
import { bridge } from '@/native'
import { getCodeErrorText } from '../../helpers/getCodeError'
import { SiteCodeDialog } from './SiteCodeDialog'

export interface SiteCodeActionsProps {
  label: Label
  /** The text key of the last failed lookup. */
  siteCodeError?: string
  /**
   * Called without an argument here, which stands for no error.
   */
  handleCodeError: (error?: string) => void
  /** Whether a code is being looked up. */
  isSiteCodeLocked?: boolean
  /**
   * The dialog does not close by itself after a submit; the receiver calls closeCodeDialog when
   * the code is accepted.
   */
  onValidateSiteCode: (code: string, closeCodeDialog: () => void) => unknown
  /** Without it the page offers no scanner. */
  onScanSiteCode?: (result: QrScanResult, openScannerErrorAlert: () => void) => unknown
  /** Whether a phone opens the scanner at once. */
  shouldScan: boolean
}

/** Buttons to type or scan a site's code, for sites that are not in the list. */
export function SiteCodeActions({ label, shouldScan, onScanSiteCode, ...dialog }: SiteCodeActionsProps) {
  // These are read from the rest object instead of being split off, so that dialog still holds
  // them when it is spread into SiteCodeDialog.
  const { siteCodeError, handleCodeError, isSiteCodeLocked } = dialog
  const [isDialogOpen, setIsDialogOpen] = useState(false)
  const [isAlertOpen, setIsAlertOpen] = useState(false)

  // Resets the error on opening as well as on closing. Without that, the error of a failed scan
  // would greet the user in a newly opened dialog.
  function showDialog(isShown: boolean) {
    handleCodeError()
    setIsDialogOpen(isShown)
  }
  // The scanner opens by itself if shouldScan is set and the app runs natively; in a browser the
  // user has to tap the button. The alert reads siteCodeError at render time, so the parent has to
  // set the error for the alert to have a message. The dialog is mounted only while open, which
  // gives it an empty field each time.
  return (
    <>
      {onScanSiteCode && (
        <QrCodeReader
          label={label}
          title={label('Ref: Select site with QR Scanner')}
          buttonLabel={label('Ref: Select site with QR Scanner')}
          buttonProps={{
            affix: QrCodeIcon,
            fullWidth: true,
            contentCenterAlign: true,
            loading: isSiteCodeLocked,
          }}
          isScanOpen={shouldScan && bridge.isNative()}
          onQrCodeScan={result => void onScanSiteCode(result, () => setIsAlertOpen(true))}
        />
      )}
      <Button
        look={ButtonLook.SECONDARY}
        fullWidth
        onClick={() => showDialog(true)}
        data-testid="button-action-secondary"
      >
        {label('Ref: Select site with code')}
      </Button>
      <Alert
        isOpen={isAlertOpen}
        header={label('Ref: Scanner error header')}
        message={siteCodeError && getCodeErrorText(label, siteCodeError)}
        buttons={[label('Ref: ok')]}
        onDismiss={() => setIsAlertOpen(false)}
      />
      {isDialogOpen && <SiteCodeDialog {...dialog} label={label} onDismiss={() => showDialog(false)} />}
    </>
  )
}
