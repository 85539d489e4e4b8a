/*
 * Opens a page with the Cordova plugin's global object and wraps its window in the bridge's
 * interface. Listeners get just the address or the posted data instead of the plugin's whole
 * event.
 */
import type { Bridge } from '../bridge'

interface BrowserWindow {
  addEventListener: (
    event: 'loadstart' | 'loadstop' | 'exit' | 'message',
    listener: (event: { url: string; data?: unknown }) => void,
  ) => void
  close: () => void
}

/** Defined by the plugin, which is part of the phone app. */
declare const cordova: {
  InAppBrowser: { open: (url: string, target: string, options: string) => BrowserWindow }
}

export const openInApp: Bridge['openInApp'] = async (url, options, target = '_blank') => {
  // The plugin takes its options as one string: `{ location: 'no', zoom: 'no' }` becomes
  // `location=no,zoom=no`. Nothing is escaped, so values must not contain commas.
  const features = Object.entries(options).map(([name, value]) => `${name}=${value}`)
  const opened = cordova.InAppBrowser.open(url, target, features.join(','))
  return {
    onLoadStart: listener => opened.addEventListener('loadstart', event => listener(event.url)),
    onLoadStop: listener => opened.addEventListener('loadstop', event => listener(event.url)),
    onExit: listener => opened.addEventListener('exit', () => listener()),
    onMessage: listener => opened.addEventListener('message', event => listener(event.data)),
    close: () => opened.close(),
  }
}
