import { NOTIFICATION_APP_ID } from '@/config/settings'
import { bridge } from '@/native'
import type { PushMessage } from '@/native/bridge'
import { registerPushNotification } from '../api/pushNotifications/pushNotificationsApi'
import { notificationsHelper } from './notificationsHelper'

async function mayPush() {
  const permission = await bridge.push.requestPermission()
  return permission === 'granted' || (bridge.platform() === 'ios' && permission !== 'denied')
}

/** Android doesn't show push notifications while the app is open, so they are repeated as local ones. */
async function showReceived({ title = '', body = '', data }: PushMessage) {
  if (bridge.platform() !== 'android') return
  await bridge.push.removeDelivered(title)
  await bridge.localNotifications.schedule([{ id: Math.round(Date.now() / 1000), title, body, data }])
}

/** Registers the phone for push notifications and handles taps on them, until the signal aborts. */
export async function startPushNotifications(signal: AbortSignal) {
  if (!(await mayPush()) || signal.aborted) return
  const { id: installationId, platform } = await bridge.device()
  const stopPush = await bridge.push.register({
    onRegistered: pushChannel =>
      void registerPushNotification({ appId: NOTIFICATION_APP_ID, installationId, platform, pushChannel }),
    onRegistrationFailed: error => console.error('Error on Push registration: ', JSON.stringify(error)),
    onReceived: message => void showReceived(message),
    onTapped: ({ data }) => notificationsHelper(data),
  })
  const stopTaps = bridge.localNotifications.onTapped(notificationsHelper)
  function stop() {
    stopPush()
    stopTaps()
  }
  if (signal.aborted) stop()
  else signal.addEventListener('abort', stop)
}
