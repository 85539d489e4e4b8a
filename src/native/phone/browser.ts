import { Browser, type OpenOptions } from '@capacitor/browser'
import type { Platform } from '../bridge'
import { app } from './app'

export async function openBrowser(platform: Platform, options: OpenOptions) {
  await Browser.open(options)
  if (platform !== 'ios') return
  // iOS leaves the browser open over the app when a link in it, as at the end of a sign-in, leads back there.
  const stop = app.onUrlOpen(() => {
    stop()
    // Fails if the user has closed it.
    Browser.close().catch(() => undefined)
  })
}
