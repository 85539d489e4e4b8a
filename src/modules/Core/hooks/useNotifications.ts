import { useEffect } from 'react'
import { NOTIFICATION_APP_ID } from '@/config/settings'
import { bridge } from '@/native'
import type { PushMessage, Unlisten } from '@/native/bridge'
import { useRegisterPushNotificationMutation } from '../api/pushNotifications/pushNotificationsApi'
import { notificationsHelper } from '../helpers/notificationsHelper'

async function mayPush() {
  const permission = await bridge.push.requestPermission()
  return permission === 'granted' || (bridge.platform() === 'ios' && permission !== 'denied')
}

/** Android hides a push that arrives while the app is open, so it is shown again as the app's own. */
async function showReceived({ title = '', body = '', data }: PushMessage) {
  if (bridge.platform() !== 'android') return
  await bridge.push.removeDelivered(title)
  await bridge.localNotifications.schedule([{ id: Math.round(Date.now() / 1000), title, body, data }])
}

/** Brings a signed-in user's notifications to their phone. */
export function useNotifications(contactId: string) {
  const [register] = useRegisterPushNotificationMutation()

  useEffect(() => {
    if (!bridge.push.isAvailable() || !contactId) return undefined
    const endings: Unlisten[] = []
    let hasEnded = false

    async function start() {
      if (!(await mayPush()) || hasEnded) return
      const { id: installationId, platform } = await bridge.device()
      const stopPush = await bridge.push.register({
        onRegistered: pushChannel =>
          void register({ appId: NOTIFICATION_APP_ID, installationId, platform, pushChannel }),
        onRegistrationFailed: error => console.error('Error on Push registration: ', JSON.stringify(error)),
        onReceived: message => void showReceived(message),
        onTapped: ({ data }) => notificationsHelper(data),
      })
      endings.push(stopPush, bridge.localNotifications.onTapped(notificationsHelper))
      if (hasEnded) end()
    }
    function end() {
      hasEnded = true
      for (const stop of endings.splice(0)) stop()
    }
    start().catch((error: unknown) => console.error('Error starting push notifications', error))
    return end
  }, [contactId, register])
}
