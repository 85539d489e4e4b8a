import type { Bridge } from './bridge'
import { detectPlatform } from './platform'
import { createPhoneBridge } from './phone/phoneBridge'
import { webBridge } from './web/webBridge'

const platform = detectPlatform()

/** The only access to the phone's services. */
export const bridge: Bridge = platform === 'web' ? webBridge : createPhoneBridge(platform)
