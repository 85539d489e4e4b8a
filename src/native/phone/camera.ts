import type { PermissionState } from '@capacitor/core'
import type { Bridge } from '../bridge'
import { toPermission } from './notifications'

const plugin = () => import('@capacitor/camera')
const scannerPlugin = () => import('@capacitor-mlkit/barcode-scanning')

export const camera: Bridge['camera'] = {
  async permission() {
    const { Camera } = await plugin()
    return toPermission((await Camera.checkPermissions()).camera as PermissionState)
  },
  async requestPermission() {
    const { Camera } = await plugin()
    const { camera: answer } = await Camera.requestPermissions({ permissions: ['camera'] })
    return toPermission(answer as PermissionState)
  },
}

let lastStep: Promise<unknown> = Promise.resolve()

/** A scan that ends while it still begins would leave the camera on. */
function afterLastStep(step: () => Promise<void>) {
  const result = lastStep.then(step)
  lastStep = result.catch(() => undefined)
  return result
}

export const scanner: Bridge['scanner'] = {
  start: onRead =>
    afterLastStep(async () => {
      const { BarcodeFormat, BarcodeScanner } = await scannerPlugin()
      await BarcodeScanner.addListener('barcodesScanned', ({ barcodes }) => {
        const text = barcodes.find(({ rawValue }) => rawValue)?.rawValue
        if (text) onRead(text)
      })
      await BarcodeScanner.startScan({ formats: [BarcodeFormat.QrCode] })
    }),
  stop: () =>
    afterLastStep(async () => {
      const { BarcodeScanner } = await scannerPlugin()
      await BarcodeScanner.removeAllListeners()
      await BarcodeScanner.stopScan()
    }),
}
