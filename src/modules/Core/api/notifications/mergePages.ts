import type { NotificationItem, NotificationsPage } from '../../types/notifications'

const updateItem = (held: NotificationItem, newest = held): NotificationItem => ({
  ...newest,
  acknowledged: held.acknowledged || newest.acknowledged,
})

/** The server's count, without those that were read here while the answer was on its way. */
function countUnread(held: NotificationsPage, { items, unreadNotificationCount }: NotificationsPage) {
  const read = new Set(held.items.filter(({ acknowledged }) => acknowledged).map(({ id }) => id))
  const justRead = items.filter(({ id, acknowledged }) => !acknowledged && read.has(id))
  return Math.max(0, unreadNotificationCount - justRead.length)
}

/**
 * Lays an answer over the notifications held, by id: what is new in the first page goes to the front, what is new
 * in a later page to the end. A first page that knows none of them leaves a gap behind it, so paging starts anew.
 */
export function mergePages(held: NotificationsPage, page: NotificationsPage): NotificationsPage {
  const answer = { ...page, unreadNotificationCount: countUnread(held, page) }
  const newest = new Map(answer.items.map(item => [item.id, item]))
  const known = new Set(held.items.map(({ id }) => id))
  const added = answer.items.filter(({ id }) => !known.has(id))
  const updated = held.items.map(item => updateItem(item, newest.get(item.id)))

  if (answer.pageIndex > 0) return { ...answer, items: [...updated, ...added] }
  if (added.length === answer.items.length) return answer
  return { ...answer, items: [...added, ...updated], pageIndex: held.pageIndex }
}

/** The server's page that continues the notifications held; new ones may have moved all that was read into it. */
export const getNextPageIndex = ({ items, pageIndex, pageSize }: NotificationsPage) =>
  Math.max(pageIndex + 1, Math.floor(items.length / pageSize))
