import type { Bridge } from './bridge'
import { detectPlatform } from './platform'
import { createPhoneBridge } from './phone/phoneBridge'
import { webBridge } from './web/webBridge'

const platform = detectPlatform()

/** The one place that talks to the phone. */
export const bridge: Bridge = platform === 'web' ? webBridge : createPhoneBridge(platform)
