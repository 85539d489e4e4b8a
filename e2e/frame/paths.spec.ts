/*
 * Follows addresses to where they end: unknown ones, those that need a login or a site first,
 * links to menus and shared sites. The state of the user is chosen per group through signedInAs,
 * and the gateway's record tells whether the site was switched. Some steps on the way are replaced
 * at once, so the menu tests start recording the paths before the page is opened and look into
 * that record, not at the final address.
 */
import type { Page } from '@playwright/test'
import { PEOPLE } from '../../gateway/data/accounts'
import { OBSERVATORY, RIVERSIDE } from '../../gateway/data/sites'
import { LoginPage } from '../support/loginPage'
import { expect, test } from '../support/test'

const CONTEXT = 'GET /v1/user/context'
const SELECTION = 'POST /v1/sites/switch/*'

/** Records every path of the page, including those that redirect at once. */
function followPaths(page: Page) {
  // The caller gets this list at once and it grows as the page moves on, so it must be requested
  // before the first visit and polled afterwards.
  const paths: string[] = []
  page.on('framenavigated', frame => {
    if (frame === page.mainFrame()) paths.push(frame.url().replace(/^https?:\/\/[^/]+/, ''))
  })
  return paths
}

test.describe('an address', () => {
  // Each address is paired with the path at which the user must arrive. One of them,
  // /account/language, is a page of its own and has to stay.
  const ends = {
    '/errors': '/home',
    '/made-up/word': '/home',
    '/sites/made-up': '/home',
    '/legal': '/home',
    '/account/language': '/account/language',
    '/stay': '/home',
  }
  for (const [address, end] of Object.entries(ends))
    test(`${address} ends at ${end}`, async ({ page }) => {
      await page.goto(address)
      // The address is compared after the navigation has been drawn. Before that, an address that
      // should stay could pass the check although a redirect was still to come.
      await expect(page.getByRole('link', { name: 'Account' })).toBeVisible()
      await expect(page).toHaveURL(end)
    })

  test('of a service that the site lacks says so', async ({ page }) => {
    await page.goto('/accomodation')
    await expect(page.getByText('not available on this site')).toBeVisible()
    await page.getByRole('button', { name: 'Go to home' }).click()
    await expect(page).toHaveURL('/home')
  })
})

test('a page wanted before the sign-in opens with the home page behind it', async ({ page }) => {
  // An init script runs again for each document of the page. The mark in the session storage makes
  // sure that the wanted address is planted just once, and not anew after the app has used it.
  await page.addInitScript(() => {
    if (!sessionStorage.getItem('seen')) localStorage.setItem('returnUrl', '/account/language')
    sessionStorage.setItem('seen', 'yes')
  })
  await page.goto('/sites')
  await expect(page).toHaveURL('/account/language')
  // The browser was sent to /sites, but one step back must lead to the home page: the wanted page
  // has been put on top of it.
  await page.goBack()
  await expect(page).toHaveURL('/home')
})

test.describe('somebody who is not signed in', () => {
  test.use({ signedInAs: null })

  test('gets to the services after the login', async ({ page }) => {
    await page.goto('/services')
    await expect(page).toHaveURL('/access/login')
    await new LoginPage(page).signIn(PEOPLE.employee.email)
    await expect(page).toHaveURL('/services')
    await expect(page.getByRole('heading', { name: 'Contacts' })).toBeVisible()
  })
})

test.describe('a user without a site', () => {
  test.use({ signedInAs: 'withoutSite' })

  test('chooses one first, with the account still open', async ({ page }) => {
    await page.goto('/notifications')
    await expect(page).toHaveURL('/sites')
    await page.goto('/account/language')
    await expect(page.getByRole('combobox', { name: 'My language' })).toBeVisible()
  })
})

test('a user whose data does not come is no new user, and can ask again', async ({ page, gateway }) => {
  await gateway.addFault({ call: CONTEXT, status: 500 })
  await page.goto('/home')
  const retry = page.getByRole('button', { name: 'Retry' })
  await expect(page.getByText('data not loaded')).toBeVisible()
  await expect(page).toHaveURL('/home')
  // The failing call may be repeated by itself, but it must stay below three. The number is kept,
  // so that the press of Retry can be seen to add exactly one.
  const { length: asked } = await gateway.callsOf(CONTEXT)
  expect(asked).toBeLessThan(3)
  await retry.click()
  await expect.poll(() => gateway.callsOf(CONTEXT)).toHaveLength(asked + 1)
  // The fault is still in force here, so the button must come back after a retry that failed.
  await expect(retry).toBeVisible()
  await gateway.clearFaults()
  await retry.click()
  await expect(page.getByText('Emma')).toBeVisible()
})

test.describe('a link to a menu', () => {
  // What a link doesn't name is filled with no-menu or no-date. With an id the path leads to a
  // product, in the order facility, menu, date, id: id=7, menuId=3348 and facilityId=f become
  // /menu/product/f/3348/no-date/7.
  const links = {
    'PAR-OBS/order?menuId=718&menuDate=2026-07-11': '/order/redirect/718/2026-07-11',
    'PAR-OBS/menu': '/menu/redirect/no-menu/no-date',
    'PAR-OBS/menu?id=7&menuId=3348&facilityId=f': '/menu/product/f/3348/no-date/7',
  }
  for (const [link, menu] of Object.entries(links))
    test(`${link} goes to its site first`, async ({ page, gateway }) => {
      const paths = followPaths(page)
      await page.goto(`/module_redirect/FR/${link}`)
      // The redirect path may be replaced at once, so it is looked for in the record and not in
      // the address bar.
      await expect.poll(() => paths).toContain(menu)
      expect(await gateway.callsOf(SELECTION)).toHaveLength(1)
    })

  test('on the user’s own site needs no switch; one that fails opens no menu of another', async ({
    page,
    gateway,
  }) => {
    const paths = followPaths(page)
    // The user is already on this site, so the menu has to open without a call to switch.
    await page.goto(`/module_redirect/FR/${RIVERSIDE.code}/order`)
    await expect.poll(() => paths).toContain('/order/redirect/no-menu/no-date')
    expect(await gateway.callsOf(SELECTION)).toHaveLength(0)

    await gateway.addFault({ call: SELECTION, status: 404 })
    await page.goto(`/module_redirect/FR/${OBSERVATORY.code}/menu?menuId=718`)
    await expect(page).toHaveURL('/home')
    // Reaching the home page comes first, so the redirect has had its chance by now. The record
    // still holds the path of the first link, but this one, with menu 718, could come from the
    // second link alone.
    expect(paths).not.toContain('/menu/redirect/718/no-date')
  })

  test.describe('without an account', () => {
    test.use({ signedInAs: null })

    test('makes a guest, whom the home page invites to register', async ({ page, gateway }) => {
      const paths = followPaths(page)
      // With no legal documents in the answer, there are none to agree to on the way to the menu.
      await gateway.addFault({ call: 'GET /v1/legaldocuments', status: 200, body: { documents: [] } })
      await page.goto(`/module_redirect/FR/${OBSERVATORY.code}/menu`)
      await expect.poll(() => paths).toContain('/menu/redirect/no-menu/no-date')
      await page.goto('/home')
      await expect(page.getByText('You are logged in as a guest user')).toBeVisible()
      await page.getByRole('button', { name: 'Register' }).click()
      await expect(page).toHaveURL('/guest/register')
    })

    test('into an unknown country ends at the login', async ({ page }) => {
      await page.goto(`/module_redirect/XX/${OBSERVATORY.code}/menu`)
      await expect(page).toHaveURL('/access/login')
    })
  })
})

test.describe('a shared site', () => {
  test('that does not exist leads to the list of sites', async ({ page }) => {
    await page.goto('/share/NOWHERE')
    await expect(page.getByText('This link is invalid')).toBeVisible()
    await page.getByRole('button', { name: 'Select a site' }).click()
    await expect(page).toHaveURL('/sites')
  })

  test.describe('for somebody who is not signed in', () => {
    test.use({ signedInAs: null })
    // Gives the site code that the browser keeps over the login, or null if none was stored.
    const keptCode = (page: Page) => page.evaluate(() => localStorage.getItem('siteCodeAfterOnboarding'))

    test('is theirs after the login, chosen once', async ({ page, gateway }) => {
      await page.goto(`/share/${OBSERVATORY.code}`)
      await expect(page).toHaveURL('/access/login')
      // The code has to be stored before the sign-in, as it is what remains of the link when the
      // user comes back from the login.
      expect(await keptCode(page)).toBe(OBSERVATORY.code)
      await new LoginPage(page).signIn(PEOPLE.employee.email)
      await expect(page).toHaveURL('/home')
      await page.getByRole('button', { name: 'Open navigation' }).click()
      await expect(page.getByRole('link', { name: OBSERVATORY.name })).toBeVisible()
      // Both the link and the login could choose the site, and together they may do so once.
      expect(await gateway.callsOf(SELECTION)).toHaveLength(1)
    })

    test('is not remembered where only users may look it up', async ({ page, gateway }) => {
      // Here the lookup of the code itself demands a login, so the user still gets to the login
      // page, but nothing may be kept.
      await gateway.addFault({ call: 'GET /v1/sites/by-code', status: 401 })
      await page.goto(`/share/${OBSERVATORY.code}`)
      await expect(page).toHaveURL('/access/login')
      expect(await keptCode(page)).toBeNull()
    })
  })
})
