/*
 * Implements the bridge with browser APIs, partly through the small helpers below and in
 * neighbouring modules. What has no counterpart here is a stub with a fixed answer: push
 * permission is denied, no local notifications are pending and tracking counts as granted.
 * Subscribing functions hand back a function that ends the subscription, even where there is
 * nothing to end, so callers can clean up in the same way on every platform. Shared files and
 * calendar entries both end up as downloads.
 */
import { BUILD_NUMBER } from '@/config/settings'
import { base64ToBytes } from '@/helpers/base64'
import type { Bridge, Permission } from '../bridge'
import { listenTo } from './listenTo'
import { printHtml } from './printHtml'
import { saveFile } from './saveFile'

const DEVICE_ID_KEY = 'deviceId'

/**
 * `never` stands in for a subscribing function: it ignores the listener and returns `nothing` as
 * the function that unsubscribes.
 */
const nothing = () => undefined
const never = () => nothing

/**
 * The first call stores a random id, and later calls find it and write the same value back. Once
 * the browser's storage is cleared, the next call makes a new id.
 */
function getDeviceId() {
  const id = localStorage.getItem(DEVICE_ID_KEY) ?? crypto.randomUUID()
  localStorage.setItem(DEVICE_ID_KEY, id)
  return id
}

/**
 * The event fires on both showing and hiding, so the state is compared each time. The listener is
 * not called for the state at the time of subscribing.
 */
const onVisibility = (state: DocumentVisibilityState, listener: () => void) =>
  listenTo(document, 'visibilitychange', () => {
    if (document.visibilityState === state) listener()
  })

async function readCameraPermission(): Promise<Permission> {
  // This only reads the state and shows no prompt; the browser's `granted`, `denied` and `prompt`
  // are returned as they are.
  const { state } = await navigator.permissions.query({ name: 'camera' })
  return state
}

async function askForCamera(): Promise<Permission> {
  try {
    const stream = await navigator.mediaDevices.getUserMedia({ video: true })
    // The stream was opened only to make the browser ask. Without stopping its tracks, the camera
    // would stay on.
    for (const track of stream.getTracks()) track.stop()
    return 'granted'
  } catch {
    // Every failure ends here, so a device without a camera also counts as denied.
    return 'denied'
  }
}

/**
 * Turns the callbacks into a promise, which rejects when the user refuses or the position cannot
 * be found.
 */
const locate = (options: PositionOptions) =>
  new Promise<GeolocationPosition>((resolve, reject) => {
    navigator.geolocation.getCurrentPosition(resolve, reject, options)
  })

/** The new window gets no access to the app's window. */
function openWindow(url: string, target = '_blank') {
  window.open(url, target, target === '_blank' ? 'noopener' : undefined)
}

/** The bridge in a browser. Functions that browsers lack reject, or never call their listeners. */
export const webBridge: Bridge = {
  platform: () => 'web',
  isNative: () => false,
  device: async () => ({ platform: 'web', id: getDeviceId() }),

  app: {
    info: async () => ({ version: BUILD_NUMBER, build: BUILD_NUMBER }),
    onResume: listener => onVisibility('visible', listener),
    onPause: listener => onVisibility('hidden', listener),
    onUrlOpen: never,
    onBackButton: never,
    minimize: async () => undefined,
  },
  network: {
    // Tests and scripts run without a navigator.
    isConnected: () => globalThis.navigator?.onLine ?? true,
    status: async () => navigator.onLine,
    onChange(listener) {
      const stops = [
        listenTo(window, 'online', () => listener(true)),
        listenTo(window, 'offline', () => listener(false)),
      ]
      // Both listeners have to go, or the caller would still hear of one direction after
      // unsubscribing.
      return () => stops.forEach(stop => stop())
    },
  },
  keyboard: { onShow: never, onHide: never },
  hideSplashScreen: async () => undefined,

  openInBrowser: async (url, { target } = {}) => openWindow(url, target),
  // The returned handle only fits the interface: its listeners are never called, and its `close`
  // leaves the window open.
  async openInApp(url, _options, target) {
    openWindow(url, target)
    return {
      onLoadStart: nothing,
      onLoadStop: nothing,
      onExit: nothing,
      onMessage: nothing,
      close: nothing,
    }
  },

  share: ({ title, url }) => navigator.share({ title, url }),
  async shareFile({ filename, base64Data, contentType }) {
    saveFile(new Blob([base64ToBytes(base64Data)], { type: contentType }), filename)
  },
  printHtml,

  async addToCalendar(entry) {
    // Loaded on demand, so that the code for calendar files is fetched only when an entry is
    // added.
    const { createCalendarFile } = await import('./calendarFile')
    saveFile(createCalendarFile(entry), `${entry.title}.ics`)
  },

  camera: { permission: readCameraPermission, requestPermission: askForCamera },
  scanner: { start: async () => undefined, stop: async () => undefined },
  async geolocation(options) {
    const { latitude, longitude } = (await locate(options)).coords
    return { latitude, longitude }
  },

  push: {
    isAvailable: () => false,
    requestPermission: async () => 'denied',
    register: async () => nothing,
    removeAllListeners: async () => undefined,
    removeDelivered: async () => undefined,
  },
  localNotifications: {
    schedule: async () => undefined,
    pending: async () => [],
    cancel: async () => undefined,
    onTapped: never,
  },
  tracking: { status: async () => 'granted', request: async () => 'granted' },
}
