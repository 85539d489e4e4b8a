import { appInsights, SeverityLevel } from '@/appInsights'
import { waitSeconds } from '@/helpers/misc/wait'
import { bridge } from '@/native'
import type { Permission } from '@/native/bridge'

const MAX_READS = 201
const SECONDS_BETWEEN_READS = 0.5

/** If the permission can't be read, the camera may still be available, so the scanner tries it. */
type CameraState = Permission | 'unreadable'

const orUnreadable = (state: Promise<Permission>): Promise<CameraState> => state.catch(() => 'unreadable')
const readState = () => orUnreadable(bridge.camera.permission())

/** Polls the permission, because the request may resolve while the phone's dialog is still open. */
async function waitForAnswer(state: CameraState) {
  let current = state
  for (let reads = 0; current === 'prompt' && reads < MAX_READS; reads++) {
    current = await readState()
    if (current === 'prompt') await waitSeconds(SECONDS_BETWEEN_READS)
  }
  if (current === 'prompt')
    appInsights.trackTrace({
      message: 'Failed to update camera permsissions',
      severityLevel: SeverityLevel.Warning,
    })
  return current
}

/** Whether the camera may be used. On a phone, the user is asked for permission first if necessary. */
export async function checkCameraAccess() {
  if (!bridge.isNative()) return navigator.userAgent.includes('Firefox') || (await readState()) !== 'denied'

  let state = await readState()
  if (state === 'denied' || state === 'prompt')
    state = await waitForAnswer(await orUnreadable(bridge.camera.requestPermission()))
  return state === 'granted' || state === 'unreadable'
}
