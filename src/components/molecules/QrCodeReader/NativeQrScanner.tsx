/*
 * Draws the controls for the phone's scanner and ties the scan to their lifetime. Mounting starts
 * the scan, and unmounting stops it, which also brings the page back. Codes go to `onRead` and
 * failures to `onFail`; closing is left to the parent, which has to unmount this component.
 */
import { useEffect, useEffectEvent, type ReactNode } from 'react'
import { createPortal } from 'react-dom'
import { Button, ButtonLook } from '@/components/atoms/Button/Button'
import { Divider } from '@/components/atoms/Divider/Divider'
import { useInnerBack } from '@/helpers/hooks/useInnerBack'
import type { Label } from '@/helpers/hooks/useLabel'
import { logError } from '@/telemetry/logError'
import { NativeScanController } from './NativeScanController'
import styles from './QrCodeReader.module.css'

interface NativeQrScannerProps {
  label: Label
  /** Keeps scanning after the first code. */
  isContinuous: boolean
  children: ReactNode
  actions: ReactNode
  onRead: (text: string) => void
  onFail: (message: string) => void
  onClose: () => void
}

/**
 * Called from a cleanup, which cannot wait for the result, so a failure is logged here.
 */
const stopScan = () =>
  NativeScanController.stopScan().catch((error: unknown) => logError('The scanner does not stop', error))

/** The controls over the phone's camera image. */
export function NativeQrScanner({
  label,
  isContinuous,
  children,
  actions,
  onRead,
  onFail,
  onClose,
}: NativeQrScannerProps) {
  const read = useEffectEvent(onRead)
  const fail = useEffectEvent(onFail)
  useInnerBack(true, onClose)

  useEffect(() => {
    // Turned off by the cleanup, so that a code or an error arriving late no longer reaches the
    // parent.
    let isShown = true
    const report = (text: string) => isShown && read(text)
    const scan = async () => {
      try {
        // A continuous scan calls `report` for each code. The other kind waits for one code, and
        // if it is stopped first, its promise stays pending and `report` never runs.
        if (isContinuous) await NativeScanController.startScanning(report)
        else report(await NativeScanController.startScan())
      } catch (error) {
        if (isShown) fail(error instanceof Error ? error.message : String(error))
      }
    }
    void scan()
    return () => {
      isShown = false
      void stopScan()
    }
  }, [isContinuous])

  // The controls need a place outside the element `Page`, which is hidden during the scan. If
  // there is no such place, nothing is drawn.
  const portal = document.getElementById('portalBarCode')
  return (
    portal &&
    createPortal(
      <div className={styles.panel}>
        {children}
        {actions && <Divider />}
        {actions}
        <Button
          look={ButtonLook.SECONDARY}
          fullWidth
          onClick={onClose}
          data-testid="native-qr-code-secondary-action"
        >
          {label('close')}
        </Button>
      </div>,
      portal,
    )
  )
}
