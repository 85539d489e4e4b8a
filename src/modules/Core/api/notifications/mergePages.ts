import type { NotificationItem, NotificationsPage } from '../../types/notifications'

const updateItem = (held: NotificationItem, newest = held): NotificationItem => ({
  ...newest,
  acknowledged: held.acknowledged || newest.acknowledged,
})

/** The server's count, without the notifications that the user has read since the request was sent. */
function countUnread(held: NotificationsPage, { items, unreadNotificationCount }: NotificationsPage) {
  const read = new Set(held.items.filter(({ acknowledged }) => acknowledged).map(({ id }) => id))
  const justRead = items.filter(({ id, acknowledged }) => !acknowledged && read.has(id))
  return Math.max(0, unreadNotificationCount - justRead.length)
}

/**
 * Merges an answer into the notifications loaded so far: new ones from the first page go to the beginning,
 * those from later pages to the end. A first page without any known notification replaces the list, as others
 * may be missing between the two.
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

/** The next page to load. New notifications may have moved those loaded so far to later pages. */
export const getNextPageIndex = ({ items, pageIndex, pageSize }: NotificationsPage) =>
  Math.max(pageIndex + 1, Math.floor(items.length / pageSize))
