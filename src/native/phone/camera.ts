import type { Bridge } from '../bridge'
import { toPermission } from './notifications'

const plugin = () => import('@capacitor/camera')

export const camera: Bridge['camera'] = {
  async permission() {
    const { Camera } = await plugin()
    return toPermission((await Camera.checkPermissions()).camera as PermissionState)
  },
  async requestPermission() {
    const { Camera } = await plugin()
    return toPermission(
      (await Camera.requestPermissions({ permissions: ['camera'] })).camera as PermissionState,
    )
  },
}

export const scanner: Bridge['scanner'] = {
  async start() {
    const { CodeScanner } = await import('./ownPlugins')
    return (await CodeScanner.scan()).content
  },
  async stop() {
    const { CodeScanner } = await import('./ownPlugins')
    await CodeScanner.stop()
  },
}
