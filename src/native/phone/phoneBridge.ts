import type { Bridge, Platform } from '../bridge'
import { app } from './app'
import { createAddToCalendar } from './calendar'
import { camera, scanner } from './camera'
import { share, shareFile, sharePdf } from './files'
import { openInApp } from './inAppBrowser'
import { listen } from './listen'
import { createNetwork } from './network'
import { localNotifications, push } from './notifications'
import { tracking } from './tracking'

const keyboardPlugin = () => import('@capacitor/keyboard')

/** The phone's services; each plugin loads when it is first used. */
export const createPhoneBridge = (platform: Platform): Bridge => ({
  platform: () => platform,
  isNative: () => true,
  async device() {
    const { Device } = await import('@capacitor/device')
    return { platform, id: (await Device.getId()).identifier }
  },

  app,
  network: createNetwork(),
  keyboard: {
    onShow: listener =>
      listen('Keyboard', async () =>
        (await keyboardPlugin()).Keyboard.addListener('keyboardDidShow', () => listener()),
      ),
    onHide: listener =>
      listen('Keyboard', async () =>
        (await keyboardPlugin()).Keyboard.addListener('keyboardDidHide', listener),
      ),
  },
  async hideSplashScreen() {
    const { SplashScreen } = await import('@capacitor/splash-screen')
    await SplashScreen.hide()
  },

  async openInBrowser(url, { target, ...look } = {}) {
    if (!/^https?:/i.test(url)) {
      // Mail and phone numbers belong to other apps, which the phone opens itself.
      window.location.href = url
      return
    }
    const { Browser } = await import('@capacitor/browser')
    await Browser.open({ url, windowName: target, ...look })
  },
  openInApp,

  share,
  shareFile,
  sharePdf,

  addToCalendar: createAddToCalendar(platform),

  camera,
  scanner,
  async geolocation(options) {
    const { Geolocation } = await import('@capacitor/geolocation')
    const { latitude, longitude } = (await Geolocation.getCurrentPosition(options)).coords
    return { latitude, longitude }
  },

  push,
  localNotifications,
  tracking,
})
