/*
 * Keeps one list of notifications per contact and serves it whole or in pages. Reading and closing
 * both go through ownNotifications, which fills the list on first use, so no route depends on an
 * earlier call. A closed notification stays in the list: the unread count falls, the total does
 * not. The routes for push registration store nothing and just answer 201.
 */
import type { NotificationItem } from '@/modules/Core/types/notifications'
import { createNotifications } from '../data/notifications.ts'
import { findServices } from '../data/services.ts'
import type { Area, GatewayContext } from '../gateway.ts'
import { readBody } from '../shared/readBody.ts'
import { refuse } from '../shared/refuse.ts'
import { signedIn } from '../shared/signedIn.ts'
import { createState } from '../shared/world.ts'

const notificationsOf = createState<Record<string, NotificationItem[]>>({})

function ownNotifications(c: GatewayContext) {
  const { contactId, siteId = '' } = c.var.account
  const serviceIds = (findServices(siteId) ?? []).map(({ name, id = '' }) => [name, id])
  // The first call for a contact creates and stores the list, and later calls return that same
  // array, which is why a change made by close() lasts. The services of the user's site at that
  // first call go into it, so a later switch of site does not rebuild the list.
  return (notificationsOf(c)[contactId] ??= createNotifications(Object.fromEntries(serviceIds)))
}

function close(c: GatewayContext, notificationId: string) {
  const notification =
    ownNotifications(c).find(({ id }) => id === notificationId) ?? refuse(404, 'This notification is unknown')
  notification.acknowledged = true
  notification.acknowledgedOn = new Date().toISOString()
  return c.body(null, 204)
}

function readPage(c: GatewayContext) {
  const pageIndex = Number(c.req.query('pageIndex') ?? 0)
  const pageSize = Number(c.req.query('pageSize') ?? 10)
  const all = ownNotifications(c)
  // Pages count from 0: pageIndex 2 with pageSize 10 gives the items from 20 up to, but not
  // including, 30. A page past the end is empty, while the total and the unread count still cover
  // the whole list.
  return c.json({
    data: all.slice(pageIndex * pageSize, (pageIndex + 1) * pageSize),
    pageIndex,
    pageSize,
    total: all.length,
    unreadNotificationCount: all.filter(({ acknowledged }) => !acknowledged).length,
  })
}

/** In-app notifications, and the registration of phones for push notifications. */
export const addNotifications: Area = ({ api, tolv }) => {
  tolv.get('/v1/notifications', signedIn, readPage)
  tolv.post('/v1/notifications/:id/close', signedIn, c => close(c, c.req.param('id')))
  tolv.post('/v1/push-notifications/registration', signedIn, c => c.json({}, 201))
  tolv.delete('/v1/push-notifications/registration', signedIn, c => c.json({}, 201))

  api.get('/v2/notification/inapplist', signedIn, c => c.json(ownNotifications(c)))
  api.post('/v2/notification/close', signedIn, async c =>
    close(c, (await readBody<{ id: string }>(c, 'id')).id),
  )
  api.post('/v2/pushnotifications/register', signedIn, c => c.json({}, 201))
  api.delete('/v2/pushnotifications/unregister', signedIn, c => c.json({}, 201))
}
