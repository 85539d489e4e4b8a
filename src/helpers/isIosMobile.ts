import { bridge } from '@/native'

/** An iPad presents itself as a Mac; only its touch points tell. */
const isIpad = () =>
  navigator.userAgent.includes('iPad') ||
  (navigator.userAgent.includes('Macintosh') && navigator.maxTouchPoints > 1)

/** The phone app on iOS, or any browser on an iPad. */
export const isIosMobile = () => (bridge.isNative() ? bridge.platform() === 'ios' : isIpad())
