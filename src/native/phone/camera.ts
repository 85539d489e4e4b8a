/*
 * Reads and requests the camera permission through Capacitor's plugin, which is imported on first
 * use, and converts the answers to the bridge's own values.
 */
import type { PermissionState } from '@capacitor/core'
import type { Bridge } from '../bridge'
import { toPermission } from './toPermission'

const plugin = () => import('@capacitor/camera')

export const camera: Bridge['camera'] = {
  async permission() {
    const { Camera } = await plugin()
    return toPermission((await Camera.checkPermissions()).camera as PermissionState)
  },
  async requestPermission() {
    const { Camera } = await plugin()
    // Names the camera alone, so that access to photos isn't requested too.
    const { camera: answer } = await Camera.requestPermissions({ permissions: ['camera'] })
    return toPermission(answer as PermissionState)
  },
}
