/*
 * Scans QR codes with the browser's camera or the phone's scanner and hands each accepted code to
 * the parent. The button and `isScanOpen` both wait for `checkCameraAccess` before `isOpen` turns
 * true, and that state drives whichever scanner fits the platform. A code goes through `read`,
 * which drops those that come too soon, and then through `deliver`, which asks the parent's
 * validation. Closing, reading and failing share `isOpen` and `lastRead`.
 */
import { useEffect, useRef, useState, type ReactNode } from 'react'
import { Button, type ButtonProps } from '@/components/atoms/Button/Button'
import { Alert } from '@/components/molecules/Alert/Alert'
import type { Label } from '@/helpers/hooks/useLabel'
import { tellFailure } from '@/helpers/tellFailure'
import { bridge } from '@/native'
import { BrowserQrScanner } from './BrowserQrScanner'
import { checkCameraAccess } from './checkCameraAccess'
import { NativeQrScanner } from './NativeQrScanner'

/**
 * The `never` members make the two cases exclude each other, so a check of one property tells
 * which case it is.
 */
export type QrScanResult = { response: string; error?: never } | { error: string; response?: never }

interface QrCodeReaderProps {
  label: Label
  title?: string
  buttonLabel?: ReactNode
  buttonProps?: ButtonProps
  hideScanButton?: boolean
  /** Opens the scanner when it becomes true. */
  isScanOpen?: boolean
  /** Called before the button opens the scanner; returning true keeps it closed. */
  onOpen?: () => unknown
  onDismiss?: () => void
  onQrCodeScan?: (result: QrScanResult) => void
  validateQrCodeScan?: (result: QrScanResult) => boolean
  preventCloseAfterScan?: boolean
  /** Minimum time between two codes, in milliseconds. */
  timeBetweenScans?: number
  actions?: ReactNode
  children?: ReactNode
  /** The element to scroll to when the scanner has closed. */
  componentIdToScroll?: string
}

export function QrCodeReader({
  label,
  title,
  buttonLabel,
  buttonProps,
  hideScanButton = false,
  isScanOpen = false,
  onOpen,
  onDismiss,
  onQrCodeScan,
  validateQrCodeScan,
  preventCloseAfterScan = false,
  timeBetweenScans = 0,
  actions,
  children,
  componentIdToScroll = '',
}: QrCodeReaderProps) {
  const [isOpen, setIsOpen] = useState(false)
  const [isAlertOpen, setIsAlertOpen] = useState(false)
  // When the last code was accepted, in milliseconds since the epoch. With 0, the next code is
  // accepted at once.
  const lastRead = useRef(0)

  useEffect(() => {
    if (!isScanOpen) return undefined
    // The check may wait for the user's answer, and by then `isScanOpen` may be false again or the
    // component gone. A refusal shows no alert here, unlike after a press on the button.
    let isWanted = true
    void checkCameraAccess().then(isAllowed => isAllowed && isWanted && setIsOpen(true))
    return () => {
      isWanted = false
    }
  }, [isScanOpen])

  // In the clean-up, because that runs after the scanner's own, which makes the hidden page visible again on a phone.
  useEffect(
    () => (isOpen ? () => document.getElementById(componentIdToScroll)?.scrollIntoView() : undefined),
    [isOpen, componentIdToScroll],
  )

  // `onOpen` is asked after the camera is allowed, so it isn't called on a refusal.
  const open = async () => {
    if (!(await checkCameraAccess())) setIsAlertOpen(true)
    else if (!onOpen?.()) setIsOpen(true)
  }

  const close = () => {
    if (!isOpen) return
    setIsOpen(false)
    lastRead.current = 0
    onDismiss?.()
  }

  const deliver = (result: QrScanResult) => {
    if (!validateQrCodeScan || validateQrCodeScan(result)) onQrCodeScan?.(result)
  }

  const read = (text: string) => {
    // The wait counts from the last accepted code, whatever its text. With `timeBetweenScans` at
    // 2000, a code after 1500 ms is dropped and doesn't prolong the wait, and one after 2001 ms is
    // accepted.
    if (!isOpen || Date.now() - lastRead.current <= timeBetweenScans) return
    lastRead.current = Date.now()
    // Closing comes first, so the parent gets `onDismiss` before the code, even if validation then
    // rejects it.
    if (!preventCloseAfterScan) close()
    deliver({ response: text })
  }

  // An error goes straight to `onQrCodeScan`, without `validateQrCodeScan`.
  const fail = (message: string) => {
    close()
    tellFailure('The scanner failed')(message)
    onQrCodeScan?.({ error: message })
  }

  // The browser's scanner stays mounted and is told `isOpen`, while the phone's is mounted just
  // for as long as it is open.
  const scanner = { children, actions, onRead: read, onClose: close }
  return (
    <div className="qrContainer">
      {!hideScanButton && (
        <Button {...buttonProps} onClick={open} data-testid="qr-code-reader-hide-scan">
          {buttonLabel}
        </Button>
      )}
      <Alert
        isOpen={isAlertOpen}
        header={label('Ref: camera access request title')}
        message={label('Ref: camera access request body')}
        buttons={[{ text: label('Ref: ok') }]}
        onDismiss={() => setIsAlertOpen(false)}
        className="popup-warning"
        data-testid="qr-code-reader-camera-alert"
      />
      {!bridge.isNative() && <BrowserQrScanner {...scanner} isOpen={isOpen} title={title} />}
      {bridge.isNative() && isOpen && (
        <NativeQrScanner {...scanner} label={label} isContinuous={preventCloseAfterScan} onFail={fail} />
      )}
    </div>
  )
}
