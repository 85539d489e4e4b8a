import { appInsights, SeverityLevel } from '@/appInsights'
import { waitSeconds } from '@/helpers/misc/wait'
import { bridge } from '@/native'
import type { Permission } from '@/native/bridge'

const MOST_READS = 201
const SECONDS_BETWEEN_READS = 0.5

/** Where the state can't be read, the camera may still be used: starting it will tell. */
type CameraState = Permission | 'unreadable'

const orUnreadable = (state: Promise<Permission>): Promise<CameraState> => state.catch(() => 'unreadable')
const readState = () => orUnreadable(bridge.camera.permission())

/** The phone's dialog may still be open when the request has already been answered. */
async function waitForAnswer(state: CameraState) {
  let current = state
  for (let reads = 0; current === 'prompt' && reads < MOST_READS; reads++) {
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

/** Whether the camera may be used, asking for it where a phone needs that. */
export async function checkCameraAccess() {
  if (!bridge.isNative()) return navigator.userAgent.includes('Firefox') || (await readState()) !== 'denied'

  let state = await readState()
  if (state === 'denied' || state === 'prompt')
    state = await waitForAnswer(await orUnreadable(bridge.camera.requestPermission()))
  return state === 'granted' || state === 'unreadable'
}
