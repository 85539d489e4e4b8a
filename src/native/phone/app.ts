/*
 * Connects the app's lifecycle, opened links and back button to Capacitor's App plugin, which is
 * imported on first use. The subscriptions go through `listen`, so each returns its removal
 * function at once, although the plugin may still be loading.
 */
import type { Bridge } from '../bridge'
import { listen } from './listen'

const plugin = () => import('@capacitor/app')

export const app: Bridge['app'] = {
  async info() {
    const { App } = await plugin()
    const { version, build } = await App.getInfo()
    return { version, build }
  },
  onResume: listener => listen('App', async () => (await plugin()).App.addListener('resume', listener)),
  onPause: listener => listen('App', async () => (await plugin()).App.addListener('pause', listener)),
  onUrlOpen: listener =>
    listen('App', async () => (await plugin()).App.addListener('appUrlOpen', ({ url }) => listener(url))),
  onBackButton: listener =>
    listen('App', async () =>
      (await plugin()).App.addListener('backButton', ({ canGoBack }) => listener(canGoBack)),
    ),
  minimize: async () => (await plugin()).App.minimizeApp(),
}
