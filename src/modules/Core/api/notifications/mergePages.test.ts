/*
 * Checks how a newly loaded page joins the notifications already held, and which page is asked for
 * next. Pages are written as strings of ids, so each case reads as held list, answer and merged
 * list.
 */
import { expect, test } from 'vitest'
import type { NotificationsPage } from '../../types/notifications'
import { getNextPageIndex, mergePages } from './mergePages'

/** Creates a page from its notifications' ids, of which those in upper case have been read. */
const page = (ids: string, fields: Partial<NotificationsPage> = {}): NotificationsPage => ({
  items: Array.from(ids, id => ({
    id: id.toLowerCase(),
    acknowledged: id !== id.toLowerCase(),
    title: id,
    message: '',
    notificationDate: '2026-01-01',
  })),
  pageIndex: 0,
  pageSize: 3,
  total: 6,
  unreadNotificationCount: 1,
  ...fields,
})
/**
 * Turns a page back into the notation of `page`, so a read notification shows up as an upper-case
 * letter.
 */
const idsOf = ({ items }: NotificationsPage) =>
  items.map(({ id, acknowledged }) => (acknowledged ? id.toUpperCase() : id)).join('')

// The names give the rule, then come the held page, the answer and the expected ids. Page index 0
// applies unless a case sets another.
test.each([
  ['new ones go to the front, in the server’s order', page('cde'), page('abc'), 'abcde'],
  [
    'a later page goes to the end, without what is there already',
    page('abc'),
    page('cde', { pageIndex: 1 }),
    'abcde',
  ],
  ['the server’s word that one was read arrives', page('abc'), page('aBc'), 'aBc'],
  ['one just read here stays read', page('Abc'), page('abc'), 'Abc'],
  ['a first page that knows none of them starts the list anew', page('def'), page('abc'), 'abc'],
  ['no notification is left', page('abc'), page(''), ''],
])('%s', (_name, held, answer, merged) => expect(idsOf(mergePages(held, answer))).toBe(merged))

// The server still counts `a` among its 3 unread ones, but it is read here, so 3 - 1 = 2 remain.
test('one just read here is no longer counted', () =>
  expect(mergePages(page('Abc'), page('abc', { unreadNotificationCount: 3 }))).toMatchObject({
    unreadNotificationCount: 2,
  }))

// In the first case, `abcde` is held after the merge, and pages 1, 2 and 3 add `f`, `ghi` and `j`.
// In the second, `bcd` is held and `a` stays unknown, yet the same three pages still lead to `j`.
test.each([
  ['that are known', (read: (index: number) => NotificationsPage) => mergePages(page('cde'), read(0))],
  ['that nobody has asked for yet', () => page('bcd')],
])('every older notification can be reached, also when new ones %s have moved the pages', (_which, begin) => {
  // Newest first, cut into pages of three: `abc`, `def`, `ghi` and `j`.
  const server = 'abcdefghij'
  const read = (index: number) => page(server.slice(index * 3, index * 3 + 3), { pageIndex: index })
  let held = begin(read)
  for (let presses = 0; presses < 3; presses++) held = mergePages(held, read(getNextPageIndex(held)))
  // Being a substring of the server's list proves that nothing is missing, doubled or out of order
  // in between.
  expect(server).toContain(idsOf(held))
  expect(idsOf(held)).toMatch(/j$/)
})
