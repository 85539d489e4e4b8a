import type { PermissionState } from '@capacitor/core'
import type { Permission } from '../bridge'

/** After a first refusal, Android lets apps explain themselves and ask again. Until then, this counts as denied. */
export const toPermission = (state: PermissionState): Permission =>
  state === 'prompt-with-rationale' ? 'denied' : state
