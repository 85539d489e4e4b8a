/*
 * Covers the list of notifications, the number on the bell and the short list under the mouse, and
 * how these agree with the server. Some tests use the gateway's own data, with three unread ones
 * among twelve; others replace the list by one built with the answer helper. What the user reads
 * must lower the number on the bell, and the calls recorded by the gateway show what the server
 * got to know. The last group needs a wide window, where hovering over the bell opens the short
 * list.
 */
import type { Page } from '@playwright/test'
import { Listener } from '../support/listener'
import { expect, test } from '../support/test'

const LIST = 'GET /v1/notifications'
const CLOSE = 'POST /v1/notifications/*/close'

const bell = (page: Page) => page.getByRole('link', { name: 'notifications' })
const tile = (page: Page, title: string) => page.getByRole('button', { name: title })
const article = (page: Page) => page.getByRole('link', { name: 'Winter menu' })
const markAll = (page: Page) => page.getByRole('button', { name: 'Mark all read' })

/**
 * Builds a whole answer from partial notifications: what an item names replaces the defaults, and
 * an empty object gives a plain unread one of this moment. All of them count as unread, so
 * answer(old, {}, {}, {}, {}) yields ids 0 to 4 and an unread count of 5. The page size stays 10
 * whatever the length, and no items at all give an empty list with a total of 0.
 */
const answer = (...data: object[]) => ({
  data: data.map((item, index) => ({
    id: `notification-${index}`,
    title: `Notification ${index}`,
    message: 'Something happened',
    notificationDate: new Date().toISOString(),
    acknowledged: false,
    ...item,
  })),
  pageIndex: 0,
  pageSize: 10,
  total: data.length,
  unreadNotificationCount: data.length,
})

test('a message is read in place, which the bell and the server notice', async ({ page, gateway }) => {
  const listener = new Listener(page)
  // The listener is started before the page is opened, so that it doesn't miss what is announced
  // early.
  await listener.start()
  await page.goto('/notifications')
  await expect(bell(page)).toContainText('3')
  await tile(page, 'Lift B is out of service').click()
  const message = page.getByRole('alertdialog')
  await expect(message).toContainText('Please use lift A')
  await message.getByRole('button', { name: 'Ok' }).click()
  await expect(message).toBeHidden()
  await expect(bell(page)).toContainText('2')

  await article(page).waitFor()
  await markAll(page).click()
  await expect(markAll(page)).toBeHidden()
  await listener.hears('Unread 0')
  // With nothing unread the bell has no number at all, not even a 0.
  await expect(bell(page)).not.toContainText(/\d/)
  // The Ok above accounts for one of the calls, so a further one shows that marking all has
  // reached the server. It is polled because the page may look finished before the calls are made.
  // The reload then checks that the state isn't merely kept in the page.
  await expect.poll(async () => (await gateway.callsOf(CLOSE)).length).toBeGreaterThan(1)
  await page.reload()
  await expect(article(page)).toBeVisible()
  await expect(markAll(page)).toBeHidden()
})

test('one that the server does not close stays unread', async ({ page, gateway }) => {
  // The refusal takes four seconds, which leaves time to see the bell go down to 2 before the
  // error brings it back to 3.
  await gateway.addFault({ call: CLOSE, status: 500, delay: 4000 })
  await page.goto('/notifications')
  await tile(page, 'Lift B is out of service').click()
  await page.getByRole('alertdialog').getByRole('button').click()
  await expect(bell(page)).toContainText('2')
  await expect(bell(page)).toContainText('3')
})

test('older ones are there at a press, until none is left', async ({ page, gateway }) => {
  await page.goto('/notifications')
  await expect(page.getByRole('listitem')).toHaveCount(10)
  const more = page.getByRole('button', { name: 'See more' })
  await more.click()
  // The first page brings ten, the second the remaining two, and with all twelve shown there is
  // nothing more to ask for.
  await expect(page.getByRole('listitem')).toHaveCount(12)
  await expect(more).toBeDisabled()
  // Pages are counted from 0, so the last call asks for index 1. Each parameter is a list because
  // a query may repeat a name. The start time has to be in UTC with milliseconds, in the form that
  // toISOString gives.
  expect((await gateway.callsOf(LIST)).at(-1)?.query).toMatchObject({
    pageIndex: ['1'],
    pageSize: ['10'],
    startDateTimeUtc: [expect.stringMatching(/^\d{4}-\d\d-\d\dT[\d:]+\.\d{3}Z$/)],
  })
})

test('of a thousand notifications only those near the window are drawn', async ({ page, gateway }) => {
  // A thousand empty objects take the defaults and become “Notification 0” to “Notification 999”,
  // all in a single answer.
  const body = answer(...Array.from({ length: 1000 }, () => ({})))
  await gateway.addFault({ call: LIST, status: 200, body })
  await page.goto('/notifications')
  await expect(tile(page, 'Notification 0')).toBeVisible()
  expect(await page.getByRole('listitem').count()).toBeLessThan(200)
  // The button comes after the list, so scrolling to it brings the end of the list near the
  // window, and number 999 has to be drawn by then.
  await page.getByRole('button', { name: 'See more' }).scrollIntoViewIfNeeded()
  await expect(tile(page, 'Notification 999')).toBeVisible()
})

test('notifications that do not come can be asked for again', async ({ page, gateway }) => {
  await gateway.addFault({ call: LIST, drop: true })
  await page.goto('/notifications')
  await expect(page.getByText('data not loaded')).toBeVisible()
  await gateway.clearFaults()
  await page.getByRole('button', { name: 'Retry' }).click()
  await expect(article(page)).toBeVisible()
})

test('none is a state of its own, also for those who listen', async ({ page, gateway }) => {
  const listener = new Listener(page)
  await listener.start()
  await gateway.addFault({ call: LIST, status: 200, body: answer() })
  await page.goto('/notifications')
  await expect(page.getByRole('heading', { name: 'You have no notifications' })).toBeVisible()
  await listener.hears('You have no notifications for the moment')
})

test('an empty notification leaves the others to read', async ({ page, gateway }) => {
  // One entry is null, the other lacks a message and a date, and the answer has neither a count
  // nor a page index. The one with a title must still be shown.
  const body = { data: [null, { id: '1', title: 'Lift B', message: null, notificationDate: null }] }
  await gateway.addFault({ call: LIST, status: 200, body })
  await page.goto('/notifications')
  await expect(tile(page, 'Lift B')).toBeVisible()
})

test('one that is opened in another tab is read, too', async ({ page, context }) => {
  await page.goto('/notifications')
  await expect(bell(page)).toContainText('3')
  const opening = context.waitForEvent('page')
  await page.getByRole('link', { name: 'Yoga at noon' }).click({ button: 'middle' })
  await expect(await opening).toHaveURL(/\/events\/.+\/details$/)
  // This tab has stayed on the list, and yet its bell must count the one that was opened in the
  // other tab.
  await expect(bell(page)).toContainText('2')
})

test('an outside survey opens in a window of its own', async ({ page, gateway, context }) => {
  const linkUrl = 'https://surveys.example.com/lunch'
  // The route belongs to the context and not to the page, because the window that opens is a page
  // of its own and would otherwise go to the network.
  await context.route(linkUrl, route => route.fulfill({ body: 'How was it?' }))
  const survey = { contentType: 'Inmoment-Survey', linkUrl }
  await gateway.addFault({ call: LIST, status: 200, body: answer(survey) })
  await page.goto('/notifications')
  const opened = page.waitForEvent('popup')
  await page.getByRole('link', { name: 'Notification 0' }).click()
  await expect(await opened).toHaveURL(linkUrl)
})

test.describe('on a wide window', () => {
  test.use({ viewport: { width: 1280, height: 800 } })

  test.describe('west of Greenwich', () => {
    test.use({ timezoneId: 'America/New_York', locale: 'en-US' })

    test('the bell shows a notification of the day on which the week begins', async ({ page, gateway }) => {
      // The date below has no time, and Date reads such a text as midnight in UTC. In New York
      // that is 20:00 on Sunday 8 March, one day before the Monday that is meant. The clock stands
      // at Tuesday noon, so the Monday belongs to the current week.
      await page.clock.setFixedTime('2026-03-10T12:00:00-04:00')
      await gateway.addFault({ call: LIST, status: 200, body: answer({ notificationDate: '2026-03-09' }) })
      await page.goto('/home')
      await bell(page).hover()
      await expect(tile(page, 'Notification 0')).toBeVisible()
    })
  })

  test('the bell shows this week’s latest three under the mouse', async ({ page, gateway }) => {
    // The old one comes first and has number 0, so the list under the mouse has to start at number
    // 1. Number 4 is of this week as well, but is one too many for three places.
    const old = { notificationDate: '2020-01-01' }
    await gateway.addFault({ call: LIST, status: 200, body: answer(old, {}, {}, {}, {}) })
    // The notifications are made up here, so the call that closes one gets its answer here, too.
    await gateway.addFault({ call: CLOSE, status: 204 })
    await page.goto('/home')
    await expect(bell(page)).toContainText('5')
    await bell(page).hover()
    // A list of texts demands exactly these buttons in this order. The last one is among them
    // because the name “Notification” is matched as a part and in any letter case.
    await expect(tile(page, 'Notification')).toHaveText([
      /Notification 1/,
      /Notification 2/,
      /Notification 3/,
      'See all notifications',
    ])
    await tile(page, 'Notification 2').click()
    await page.getByRole('alertdialog').getByRole('button').click()
    await expect(bell(page)).toContainText('4')
    await bell(page).hover()
    await page.getByRole('button', { name: 'See all notifications' }).click()
    await expect(page).toHaveURL('/notifications')
    await expect(page.getByRole('heading', { name: 'Earlier' })).toBeVisible()
  })

  test('a service whose file is late asks for the messages once', async ({ page, gateway }) => {
    const home = page.getByRole('heading', { name: 'Home' })
    // Holds the file back until the home page has gone and the bell shows its number, so the
    // script arrives when the frame around it is already in use.
    await page.route('**/assets/ContactList-*.js', async route => {
      await expect(home).toBeHidden()
      await expect(bell(page)).toContainText('3')
      await route.continue()
    })
    await page.goto('/home')
    await expect(bell(page)).toContainText('3')
    await page.getByRole('link', { name: 'Contacts' }).click()
    await expect(page.getByRole('heading', { name: 'Reception' })).toBeVisible()
    await expect(bell(page)).toContainText('3')
    // The count covers the whole test, the visit to the home page included. A further request
    // while the file is late, or after it has come, would make it three.
    expect(await gateway.callsOf(LIST)).toHaveLength(2)
  })
})
