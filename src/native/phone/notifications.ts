/*
 * Handles remote pushes and local notifications through two Capacitor plugins, each imported on
 * first use. Pushes that arrive or are tapped pass through toPushMessage, so listeners see the
 * same shape on both platforms. Data given to a local notification travels in the plugin's `extra`
 * field and comes back to the listener of addTapListener.
 */
import type { PushNotificationSchema } from '@capacitor/push-notifications'
import type { Bridge, PushMessage } from '../bridge'
import { toPermission } from './toPermission'

const pushPlugin = () => import('@capacitor/push-notifications')
const localPlugin = () => import('@capacitor/local-notifications')

type MessageFields = PushMessage['data'] & { title?: string; body?: string }

/** On Android, title and body may be part of the data; on iOS, the data may be part of the alert. */
export function toPushMessage({ title, body, data }: Partial<PushNotificationSchema>): PushMessage {
  const sent = (data ?? {}) as MessageFields & { aps?: { alert?: MessageFields } }
  // Spread last, fields directly in the data win over those in the alert: with objectId '8' in the
  // data and '7' in the alert, the result is '8'. Without an alert, spreading undefined adds
  // nothing.
  const { objectId, regardingEntity, type, url } = { ...sent.aps?.alert, ...sent }
  return {
    title: title ?? sent.title,
    body: body ?? sent.body,
    data: { objectId, regardingEntity, type, url },
  }
}

export const push: Omit<Bridge['push'], 'isAvailable'> = {
  async requestPermission() {
    const { PushNotifications } = await pushPlugin()
    const { receive } = await PushNotifications.checkPermissions()
    // Asks only if the state is exactly 'prompt'. Android's 'prompt-with-rationale' follows a
    // refusal, so it is converted like a final answer and the user isn't asked again.
    if (receive !== 'prompt') return toPermission(receive)
    return toPermission((await PushNotifications.requestPermissions()).receive)
  },
  async register({ onRegistered, onRegistrationFailed, onReceived, onTapped }) {
    const { PushNotifications } = await pushPlugin()
    // The token or the error arrives as an event, so the listeners have to be in place before the
    // plugin's `register` is called.
    const handles = await Promise.all([
      PushNotifications.addListener('registration', token => onRegistered(token.value)),
      PushNotifications.addListener('registrationError', onRegistrationFailed),
      PushNotifications.addListener('pushNotificationReceived', message =>
        onReceived(toPushMessage(message)),
      ),
      PushNotifications.addListener('pushNotificationActionPerformed', ({ notification }) =>
        onTapped(toPushMessage(notification)),
      ),
    ])
    await PushNotifications.register()
    // Removes just the handles from this call, where removeAllListeners would also end those of
    // other callers. It doesn't wait for the removals.
    return () => handles.forEach(handle => handle.remove())
  },
  async removeAllListeners() {
    const { PushNotifications } = await pushPlugin()
    await PushNotifications.removeAllListeners()
  },
  async removeDelivered(title) {
    const { PushNotifications } = await pushPlugin()
    const { notifications } = await PushNotifications.getDeliveredNotifications()
    // The title has to match exactly, including case. Notifications with other titles stay on the
    // screen.
    const sameTitle = notifications.filter(notification => notification.title === title)
    await PushNotifications.removeDeliveredNotifications({ notifications: sameTitle })
  },
}

export const localNotifications: Omit<Bridge['localNotifications'], 'onTapped'> = {
  async schedule(notifications) {
    const { LocalNotifications } = await localPlugin()
    // Without the permission, the plugin would ask for it, even while the app is in the background.
    if ((await LocalNotifications.checkPermissions()).display !== 'granted') return
    await LocalNotifications.schedule({
      notifications: notifications.map(({ id, title, body, repeatsDaily, data }) => ({
        id,
        title,
        body,
        extra: data,
        schedule: repeatsDaily ? { every: 'day', repeats: true } : undefined,
        // For exact ones, Android would open its settings and ask for a permission.
        isExactNotification: false,
      })),
    })
  },
  async pending() {
    const { LocalNotifications } = await localPlugin()
    // Reduced to plain ids, the form that `cancel` takes.
    return (await LocalNotifications.getPending()).notifications.map(({ id }) => id)
  },
  async cancel(ids) {
    const { LocalNotifications } = await localPlugin()
    await LocalNotifications.cancel({ notifications: ids.map(id => ({ id })) })
    // Android goes on listing a cancelled notification as pending while it is on the screen.
    await LocalNotifications.removeDeliveredNotificationsById({ ids })
  },
}

/**
 * Returns a promise of the plugin's handle, which is the form that `listen` expects. A
 * notification without data gives the listener an empty object, so it can read fields without a
 * check.
 */
export async function addTapListener(listener: (data: PushMessage['data']) => void) {
  const { LocalNotifications } = await localPlugin()
  return LocalNotifications.addListener('localNotificationActionPerformed', ({ notification }) =>
    listener((notification.extra ?? {}) as PushMessage['data']),
  )
}
