import type { NotificationItem, NotificationsPage } from '../../types/notifications'

const updateItem = (held: NotificationItem, newest = held): NotificationItem => ({
  ...newest,
  acknowledged: held.acknowledged || newest.acknowledged,
})

/**
 * Lays an answer over the notifications held, by id: what is new in the first page goes to the front, what is new
 * in a later page to the end. A first page that knows none of them leaves a gap behind it, so paging starts anew.
 */
export function mergePages(held: NotificationsPage, answer: NotificationsPage): NotificationsPage {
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
