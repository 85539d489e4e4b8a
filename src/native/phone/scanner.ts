import { BarcodeFormat, BarcodeScanner } from '@capacitor-mlkit/barcode-scanning'
import type { Bridge } from '../bridge'

let lastStep: Promise<unknown> = Promise.resolve()

/** Runs starts and stops one after the other: stopping a scan that is still starting would leave the camera on. */
function runInOrder(step: () => Promise<void>) {
  const result = lastStep.then(step)
  lastStep = result.catch(() => undefined)
  return result
}

export const scanner: Bridge['scanner'] = {
  start: onRead =>
    runInOrder(async () => {
      await BarcodeScanner.addListener('barcodesScanned', ({ barcodes }) => {
        const text = barcodes.find(({ rawValue }) => rawValue)?.rawValue
        if (text) onRead(text)
      })
      await BarcodeScanner.startScan({ formats: [BarcodeFormat.QrCode] })
    }),
  stop: () =>
    runInOrder(async () => {
      await BarcodeScanner.removeAllListeners()
      await BarcodeScanner.stopScan()
    }),
}
