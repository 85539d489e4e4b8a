import { bridge } from '@/native'

/** An iPad identifies itself as a Mac, but a Mac has no touch points. */
const isIpad = () =>
  navigator.userAgent.includes('iPad') ||
  (navigator.userAgent.includes('Macintosh') && navigator.maxTouchPoints > 1)

/** The phone app on iOS, or any browser on an iPad. */
export const isIosMobile = () => (bridge.isNative() ? bridge.platform() === 'ios' : isIpad())
