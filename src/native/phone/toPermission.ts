import type { PermissionState } from '@capacitor/core'
import type { Permission } from '../bridge'

/** After a first refusal Android may ask again, once the app has explained itself; until then it is a refusal. */
export const toPermission = (state: PermissionState): Permission =>
  state === 'prompt-with-rationale' ? 'denied' : state
