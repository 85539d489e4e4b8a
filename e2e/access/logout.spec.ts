/*
 * Checks that a logout always succeeds, reaches other tabs and leaves nothing of the user on the
 * device. `readDevice` collects what the browser has stored, and the tests search it for traces of
 * the last user. The final group covers the one thing that holds a logout up: an audit not yet
 * synchronised, which the user has to give up knowingly.
 */
import type { Page } from '@playwright/test'
import { PEOPLE } from '../../gateway/data/accounts'
import { AuditPages, FLOORS } from '../support/auditPages'
import { LoginPage } from '../support/loginPage'
import { expect, test } from '../support/test'

/** All data that the browser has stored for the app, as one string. */
const readDevice = (page: Page) =>
  page.evaluate(async () => {
    // Turns an IndexedDB request, which reports through events, into a promise.
    const settle = <Result>(request: IDBRequest<Result>) =>
      new Promise<Result>((resolve, reject) => {
        request.addEventListener('success', () => resolve(request.result))
        request.addEventListener('error', () => reject(request.error!))
      })
    const kept: unknown[] = [Object.entries(localStorage), Object.entries(sessionStorage)]
    for (const { name = '' } of await indexedDB.databases()) {
      const database = await settle(indexedDB.open(name))
      for (const store of database.objectStoreNames)
        kept.push(await settle(database.transaction(store).objectStore(store).getAll()))
      // A connection left open would block the client if it wants to delete or upgrade the
      // database later.
      database.close()
    }
    return JSON.stringify(kept)
  })

test('a user whose data does not come can still sign out', async ({ page, gateway }) => {
  // The fault stays in force, so the button to log out must not depend on the user's data.
  await gateway.addFault({ call: 'GET /v1/user/context', status: 500 })
  await page.goto('/account')
  await page.getByRole('button', { name: 'Log out' }).click()
  await expect(page.getByRole('heading', { name: 'Welcome to Kestra' })).toBeVisible()
})

test('another tab shows whoever signs in, and nobody before', async ({ page, context }) => {
  const otherTab = await context.newPage()
  await otherTab.goto('/account')
  await expect(otherTab.getByText('Emma Laurent')).toBeVisible()
  await page.goto('/account')
  await page.getByRole('button', { name: 'Log out' }).click()
  // Nobody touches the other tab. It has to follow both the logout here and the login that comes
  // next.
  await expect(otherTab.getByRole('heading', { name: 'Welcome to Kestra' })).toBeVisible()
  await new LoginPage(page).signIn(PEOPLE.helpdesk.email)
  await expect(otherTab.getByText('Priya Shah')).toBeVisible()
})

test('the way back to a page that the browser has kept does not show the last user', async ({
  page,
  gateway,
}) => {
  await page.goto('/account')
  await expect(page.getByText('Emma Laurent')).toBeVisible()
  // Fetches the other user's tokens directly from the gateway, so the open page learns nothing of
  // the change.
  const { access_token, refresh_token } = await gateway.signIn(PEOPLE.helpdesk.email)
  await page.evaluate(
    tokens => {
      // Imitates a page that is put aside and brought back with its memory intact. The tokens
      // change in between, and a tab gets no `storage` event for its own writes, so only
      // `pageshow` can prompt the page to look again.
      dispatchEvent(new PageTransitionEvent('pagehide', { persisted: true }))
      Object.assign(localStorage, tokens)
      dispatchEvent(new PageTransitionEvent('pageshow', { persisted: true }))
    },
    { accessToken: access_token, refreshToken: refresh_token },
  )
  await expect(page.getByText('Priya Shah')).toBeVisible()
})

test('the next user of a device finds nothing of the last one', async ({ page }) => {
  await page.goto('/home')
  await expect(page.getByText('The radiator by the window stays cold').first()).toBeVisible()
  // Makes sure that there was something to delete. On a device that never stored the name, the
  // checks at the end would prove nothing. Polling allows for data that is written after the page
  // is drawn.
  await expect.poll(() => readDevice(page)).toContain('Laurent')

  await page.goto('/account')
  await page.getByRole('button', { name: 'Log out' }).click()
  await expect(page.getByRole('heading', { name: 'Welcome to Kestra' })).toBeVisible()
  expect(await page.evaluate(() => [localStorage.accessToken, localStorage.refreshToken])).toEqual([
    undefined,
    undefined,
  ])
  // Going back must not bring the account page of the signed-out user to light.
  await page.goBack()
  await expect(page.getByRole('heading', { name: 'Welcome to Kestra' })).toBeVisible()

  await new LoginPage(page).signIn(PEOPLE.helpdesk.email)
  await expect(page.getByText('Priya Shah')).toBeVisible()
  // Waits until the new user's data is stored, so the search below runs on a device in use.
  await expect.poll(() => readDevice(page)).toContain('Shah')
  const kept = await readDevice(page)
  for (const trace of ['Laurent', 'emma.laurent', 'radiator']) expect(kept).not.toContain(trace)
})

test.describe('who has begun an audit in a cellar', () => {
  // The tests open pages without a network, which only a service worker can serve.
  test.use({ serviceWorkers: 'allow' })

  test('is asked before a logout deletes it', async ({ page }) => {
    const audits = new AuditPages(page)
    await audits.prepare()
    await audits.goOffline()
    await audits.open('Daily cleaning round')
    await audits.choice(FLOORS, 'Yes').check()

    const question = page.getByRole('alertdialog')
    const logout = page.getByRole('button', { name: 'Log out' })
    // Both pages with a logout button have to ask. Cancelling must leave the user on the same page
    // and the audit untouched.
    for (const path of ['/logout', '/account']) {
      await page.goto(path)
      await logout.click()
      await expect(question).toContainText('Unsynchronised')
      await question.getByRole('button', { name: 'Cancel' }).click()
      await expect(question).toHaveCount(0)
      await expect(page).toHaveURL(path)
    }
    await audits.open('Daily cleaning round')
    await expect(audits.choice(FLOORS, 'Yes')).toBeChecked()

    await page.goto('/account')
    await logout.click()
    await question.getByRole('button', { name: 'Confirm' }).click()
    await expect(page.getByRole('heading', { name: 'Welcome to Kestra' })).toBeVisible()
    // The confirmed logout has deleted the audit, so this one has to go through without a
    // question.
    await page.goto('/logout')
    await logout.click()
    await expect(page).toHaveURL('/access/login')
  })
})
