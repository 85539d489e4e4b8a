import type { PermissionState } from '@capacitor/core'
import type { PushNotificationSchema } from '@capacitor/push-notifications'
import type { Bridge, Permission, PushMessage } from '../bridge'
import { listen } from './listen'

const pushPlugin = () => import('@capacitor/push-notifications')
const localPlugin = () => import('@capacitor/local-notifications')

type MessageFields = PushMessage['data'] & { title?: string; body?: string }

/** After a first refusal Android may ask again, once the app has explained itself; until then it is a refusal. */
export const toPermission = (state: PermissionState): Permission =>
  state === 'prompt-with-rationale' ? 'denied' : state

/** Android may put title and text among the data, iOS the data into the alert. */
export function toPushMessage({ title, body, data }: Partial<PushNotificationSchema>): PushMessage {
  const sent = (data ?? {}) as MessageFields & { aps?: { alert?: MessageFields } }
  const { objectId, regardingEntity, type, url } = { ...sent.aps?.alert, ...sent }
  return {
    title: title ?? sent.title,
    body: body ?? sent.body,
    data: { objectId, regardingEntity, type, url },
  }
}

export const push: Bridge['push'] = {
  isAvailable: () => true,
  async requestPermission() {
    const { PushNotifications } = await pushPlugin()
    const { receive } = await PushNotifications.checkPermissions()
    if (receive !== 'prompt') return toPermission(receive)
    return toPermission((await PushNotifications.requestPermissions()).receive)
  },
  async register({ onRegistered, onRegistrationFailed, onReceived, onTapped }) {
    const { PushNotifications } = await pushPlugin()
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
    return () => handles.forEach(handle => handle.remove())
  },
  async removeAllListeners() {
    const { PushNotifications } = await pushPlugin()
    await PushNotifications.removeAllListeners()
  },
  async removeDelivered(title) {
    const { PushNotifications } = await pushPlugin()
    const { notifications } = await PushNotifications.getDeliveredNotifications()
    const sameTitle = notifications.filter(notification => notification.title === title)
    await PushNotifications.removeDeliveredNotifications({ notifications: sameTitle })
  },
}

export const localNotifications: Bridge['localNotifications'] = {
  async schedule(notifications) {
    const { LocalNotifications } = await localPlugin()
    await LocalNotifications.schedule({
      notifications: notifications.map(({ id, title, body, at, repeatsDaily, data }) => ({
        id,
        title,
        body,
        extra: data,
        schedule:
          at || repeatsDaily ? { at, ...(repeatsDaily && { every: 'day', repeats: true }) } : undefined,
      })),
    })
  },
  async pending() {
    const { LocalNotifications } = await localPlugin()
    return (await LocalNotifications.getPending()).notifications.map(({ id }) => id)
  },
  async cancel(ids) {
    const { LocalNotifications } = await localPlugin()
    await LocalNotifications.cancel({ notifications: ids.map(id => ({ id })) })
  },
  onTapped: listener =>
    listen('LocalNotifications', async () => {
      const { LocalNotifications } = await localPlugin()
      return LocalNotifications.addListener('localNotificationActionPerformed', ({ notification }) =>
        listener((notification.extra ?? {}) as PushMessage['data']),
      )
    }),
}
