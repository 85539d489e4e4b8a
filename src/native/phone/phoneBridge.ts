/*
 * Builds the object through which the app uses the phone's native functions. Most methods import
 * their plugin or a neighbouring module at the moment of the call, pass their arguments on and
 * return its promise, so a failed import rejects like a failed call. The app, camera and in-app
 * browser parts are imported up front, and the network part is created together with the bridge.
 * The given platform stays in the closure, to be returned, or handed to the code for the browser
 * and the calendar.
 */
import type { Bridge, Platform } from '../bridge'
import { app } from './app'
import { camera } from './camera'
import { openInApp } from './inAppBrowser'
import { listen } from './listen'
import { createNetwork } from './network'

/**
 * Repeated imports of a module give the same instance, so calling these on every use does not load
 * it again or reset its state.
 */
const keyboardPlugin = () => import('@capacitor/keyboard')
const files = () => import('./files')
const notifications = () => import('./notifications')
const scanner = () => import('./scanner')
const tracking = () => import('./tracking')

/** The bridge in the phone app. Each plugin loads when it is first used. */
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
    // The wrapper drops the details that the plugin sends with this event, such as the keyboard
    // height, so the listener runs without arguments.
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

  // `target` is split off because `openBrowser` takes it as `windowName`; the other options are
  // passed on unchanged.
  async openInBrowser(url, { target, ...look } = {}) {
    // Only the start of the address counts, in any letter case: `HTTPS:` goes on to the browser,
    // while `tel:` and also a relative path such as `/help` are assigned to the location.
    if (!/^https?:/i.test(url)) {
      // `mailto:` and `tel:` links belong to other apps, which the phone opens itself.
      window.location.href = url
      return
    }
    const { openBrowser } = await import('./browser')
    await openBrowser(platform, { url, windowName: target, ...look })
  },
  openInApp,

  share: async content => (await files()).share(content),
  shareFile: async file => (await files()).shareFile(file),
  printHtml: async html => (await files()).printHtml(html),

  addToCalendar: async entry => (await import('./calendar')).addToCalendar(platform, entry),

  camera,
  scanner: {
    // Start and stop reach the same module instance, whose shared queue makes a stop wait for a
    // start that is still under way.
    start: async onRead => (await scanner()).scanner.start(onRead),
    stop: async () => (await scanner()).scanner.stop(),
  },
  async geolocation(options) {
    const { Geolocation } = await import('@capacitor/geolocation')
    const { latitude, longitude } = (await Geolocation.getCurrentPosition(options)).coords
    return { latitude, longitude }
  },

  push: {
    isAvailable: () => true,
    requestPermission: async () => (await notifications()).push.requestPermission(),
    register: async listeners => (await notifications()).push.register(listeners),
    removeAllListeners: async () => (await notifications()).push.removeAllListeners(),
    removeDelivered: async title => (await notifications()).push.removeDelivered(title),
  },
  localNotifications: {
    schedule: async planned => (await notifications()).localNotifications.schedule(planned),
    pending: async () => (await notifications()).localNotifications.pending(),
    cancel: async ids => (await notifications()).localNotifications.cancel(ids),
    onTapped: listener =>
      listen('LocalNotifications', async () => (await notifications()).addTapListener(listener)),
  },
  tracking: {
    status: async () => (await tracking()).tracking.status(),
    request: async () => (await tracking()).tracking.request(),
  },
})
