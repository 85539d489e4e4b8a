import type { AppTrackingStatus } from 'capacitor-plugin-app-tracking-transparency'
import type { Bridge, Permission } from '../bridge'

const PERMISSIONS: Record<AppTrackingStatus, Permission> = {
  authorized: 'granted',
  notDetermined: 'prompt',
  denied: 'denied',
  restricted: 'denied',
}

const plugin = () => import('capacitor-plugin-app-tracking-transparency')

/** The prompt of iOS. */
export const tracking: Bridge['tracking'] = {
  async status() {
    const { AppTrackingTransparency } = await plugin()
    return PERMISSIONS[(await AppTrackingTransparency.getStatus()).status]
  },
  async request() {
    const { AppTrackingTransparency } = await plugin()
    return PERMISSIONS[(await AppTrackingTransparency.requestPermission()).status]
  },
}
