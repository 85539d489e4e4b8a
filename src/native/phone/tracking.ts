/*
 * Reads or requests the plugin's tracking status and translates it through one table into the
 * app's own permission values.
 */
import { type AppTrackingStatus, AppTrackingTransparency } from 'capacitor-plugin-app-tracking-transparency'
import type { Bridge, Permission } from '../bridge'

/**
 * Typed as a full `Record`, so compilation fails if a status has no entry.
 */
const PERMISSIONS: Record<AppTrackingStatus, Permission> = {
  authorized: 'granted',
  notDetermined: 'prompt',
  denied: 'denied',
  restricted: 'denied',
}

/** The permission prompt of iOS. */
export const tracking: Bridge['tracking'] = {
  status: async () => PERMISSIONS[(await AppTrackingTransparency.getStatus()).status],
  request: async () => PERMISSIONS[(await AppTrackingTransparency.requestPermission()).status],
}
