/*
 * Tests that a half-filled form returns after the phone has thrown its page out of memory, and
 * that it stays away when its user has left it or signed out. Most tests type something, call
 * throwOut and compare the fields on the same page. The table of forms runs one such test for each
 * entry, and the tests after it cover photos, passwords, several tabs, the date and the browser's
 * history. They share the helpers complain, which fills in a complaint, and expectNewForm, which
 * recognises an untouched form.
 */
import type { Page } from '@playwright/test'
import { PEOPLE } from '../../gateway/data/accounts'
import { comingRequests } from '@/modules/AccommodationRequest/mocks/bodies'
import { auditInvites } from '@/modules/Audits/mocks/bodies'
import { attachPhoto } from '../support/attachPhoto'
import { expectFilledIn, fillIn, formsWithSummary, type KeptForm } from '../support/keptForms'
import { LoginPage } from '../support/loginPage'
import { Phone } from '../support/phone'
import { expect, test } from '../support/test'
import { throwOut } from '../support/throwOut'

/**
 * Names match in part here, so several buttons may fit and the first one is taken.
 */
const press = (page: Page, name: string | RegExp) => page.getByRole('button', { name }).first().click()

/**
 * Where the path alone does not show the form, open holds the presses that lead to it. Two paths
 * take the id of the first mock entry, so an empty mock list would make this file fail as it
 * loads.
 */
const forms: KeptForm[] = [
  ...formsWithSummary,
  {
    name: 'a message about a service request',
    path: '/service_request',
    open: async page => {
      await page.getByText('The radiator by the window').first().click()
      await press(page, 'Update us')
    },
    fields: { 'anything else': 'Still cold' },
    hasPhotos: true,
  },
  {
    name: 'a message about a room',
    signedInAs: 'lodger',
    path: `/accommodation_request/${comingRequests[0]!.id}/comment`,
    fields: { 'new element': 'We arrive late' },
    hasPhotos: true,
  },
  {
    name: 'feedback',
    path: '/feedback',
    open: async page => {
      await press(page, /Complaint/)
      await press(page, 'Reception')
    },
    fields: { Subject: 'Door', Comment: 'It sticks' },
  },
  {
    name: 'a survey',
    path: '/surveys/survey-3',
    fields: { 'Your favourite dish': 'Soup' },
  },
  {
    name: 'a new audit',
    path: '/audits/create',
    fields: { 'Asset Name': 'The red one' },
  },
  {
    name: 'the place of an audit',
    path: `/audits/update/${auditInvites[0]!.id}`,
    fields: { 'Asset Name': 'The red one' },
  },
  {
    name: 'a message to a contact',
    path: '/contacts',
    open: page => page.getByRole('link', { name: 'write' }).first().click(),
    fields: { Comment: 'Is there a parcel for me?' },
  },
  {
    name: 'a phone number',
    path: '/account',
    open: page => page.getByText('Mobile').first().click(),
    fields: { 'Mobile phone': '+33 7 98 76 54 32' },
  },
  {
    name: 'a call for help with the login',
    signedInAs: null,
    path: '/access/trouble_logging_in',
    fields: { Company: 'Halden', 'What went wrong?': 'The code never comes' },
  },
  {
    name: 'a login',
    signedInAs: null,
    path: '/access/login',
    fields: { 'Email address': 'sam.oduya@example.com' },
  },
  {
    name: 'a forgotten password',
    signedInAs: null,
    path: '/access/password_forgotten',
    fields: { mail: 'sam.oduya@example.com' },
  },
]

// The default applies only where signedInAs is left out. A null stays null, and such a form is
// tested with nobody signed in.
for (const { signedInAs = 'employee', ...form } of forms) {
  test.describe(form.name, () => {
    test.use({ signedInAs })

    test('is as it was after the phone has ended its page', async ({ page }) => {
      await fillIn(page, form)
      await throwOut(page)
      await expectFilledIn(page, form)
    })
  })
}

test.describe('on a site with rooms', () => {
  test.use({ signedInAs: 'lodger' })

  test('a room for a guest is still that when the summary comes back', async ({ page }) => {
    await page.goto('/accommodation_request/create-form')
    await press(page, 'Someone else')
    for (const [name, text] of Object.entries({
      'Phone number of guest': '+3212345678',
      'Guest first name': 'Amina',
      'Guest last name': 'Duval',
      Comment: 'A quiet room',
    }))
      await page.getByRole('textbox', { name }).fill(text)
    await press(page, 'Next')
    // The summary must be on screen before the page is thrown out, as it is the summary that has
    // to return, with the guest's name.
    await expect(page.getByText('Amina Duval')).toBeVisible()
    await throwOut(page)
    await expect(page.getByText('Amina Duval')).toBeVisible()
    await expect(page.getByText('A quiet room')).toBeVisible()
  })

  test('a device without room for photos keeps the text, and brings back no photo that was replaced', async ({
    page,
  }) => {
    await page.goto(`/accommodation_request/${comingRequests[0]!.id}/comment`)
    const photo = (name: string) => page.getByRole('button', { name, exact: true })
    const text = page.getByRole('textbox', { name: 'new element' })
    await text.fill('We arrive')
    await attachPhoto(page, 'lamp.png')
    await throwOut(page)
    // Proves that this photo was stored, so that the test can later tell whether an outdated
    // record comes back.
    await expect(photo('lamp.png')).toBeVisible()
    // Imitates a full device: records with a photo in base64 are refused, smaller ones still fit.
    // It comes after the first photo is stored, since only the replacement must fail.
    await page.evaluate(() => {
      IDBObjectStore.prototype.put = function (value, key) {
        if (JSON.stringify(value).includes('base64')) throw new DOMException('Full', 'QuotaExceededError')
        // The real put is no longer at hand, so its effect is built from two calls. Without the
        // deletion, add would fail on a key that already exists.
        this.delete(key!)
        return this.add(value, key)
      }
    })
    await press(page, /delete|remove/i)
    await attachPhoto(page, 'door.png')
    await text.fill('We arrive late')
    await throwOut(page)
    // The photo could not be stored, but the text typed after it must be. The record with the old
    // photo must not survive either, or the lamp would return.
    await expect(text).toHaveValue('We arrive late')
    await expect(photo('lamp.png')).toBeHidden()
  })
})

test.describe('a registration', () => {
  test.use({ signedInAs: null })

  test('comes back without its password', async ({ page }) => {
    const field = (name: string) => page.getByRole('textbox', { name, exact: true })
    await page.goto('/account/information')
    await field('Email address').fill('sam.oduya@example.com')
    // The pattern is anchored, so that buttons with more words around this one do not match.
    await press(page, /^Continue$/)
    await field('First Name').fill('Sam')
    await field('Password').fill('Secret-1234')
    await throwOut(page)
    await expect(field('First Name')).toHaveValue('Sam')
    await expect(field('Email address')).toHaveValue('sam.oduya@example.com')
    // The other fields are back by now, so an empty password means that it alone was left out, not
    // that the whole form was lost.
    await expect(field('Password')).toHaveValue('')
  })
})

const comment = (page: Page) => page.getByRole('textbox', { name: 'Comment' })

async function complain(page: Page) {
  await page.goto('/feedback')
  await press(page, /Complaint/)
  await press(page, 'Reception')
  await comment(page).fill('It sticks')
}

/** A complaint that is there again has a button "Complaint" as well, to choose something else. */
async function expectNewForm(page: Page) {
  // The button shows that the page has loaded. The check below would also pass on a page that is
  // still blank.
  await expect(page.getByRole('button', { name: /Compliment/ })).toBeVisible()
  await expect(comment(page)).toBeHidden()
}

test('the phone app, which always starts at the home page, leads back to the form', async ({ page }) => {
  await new Phone(page).install()
  await complain(page)
  // The camera covers the page without hiding it.
  await page.evaluate(() => {
    const picker = document.createElement('input')
    picker.type = 'file'
    document.body.append(picker)
    picker.click()
    // Listening in the capture phase, this runs before the page's ordinary pagehide listeners and
    // keeps the event from them. The text must therefore have been stored without waiting for that
    // moment.
    addEventListener('pagehide', event => event.stopImmediatePropagation(), true)
  })
  await page.goto('/')
  await expect(comment(page)).toHaveValue('It sticks')
  // Going back from the form leads home, and after that the complaint counts as left: opening the
  // feedback page again gives a new form.
  await page.goBack()
  await expect(page).toHaveURL('/home')
  await page.goto('/feedback')
  await expectNewForm(page)
})

test('a duplicated tab starts its own form, and leaves the first one its text', async ({ page }) => {
  await complain(page)
  // A window opened by script starts with a copy of its opener's session storage, just like a
  // duplicated tab. The void keeps evaluate from having to return the window.
  const [duplicate] = await Promise.all([
    page.waitForEvent('popup'),
    page.evaluate(() => void open('/feedback')),
  ])
  await press(duplicate, /Compliment/)
  await press(duplicate, 'Cafeteria')
  await comment(duplicate).fill('Very good')
  // By now both tabs have text. If they shared one record, the first would come back with the
  // words of the second.
  await throwOut(page)
  await expect(comment(page)).toHaveValue('It sticks')
  await throwOut(duplicate)
  await expect(comment(duplicate)).toHaveValue('Very good')
})

test('a form that its user has left is not there again', async ({ page }) => {
  await complain(page)
  await page.goto('/home')
  // Home has to be loaded before the next step, so that the user has really left the form.
  await expect(page.getByRole('link', { name: 'Account' })).toBeVisible()
  await page.goto('/feedback')
  await expectNewForm(page)
})

test('a form to which its user has gone back is kept again', async ({ page }) => {
  await complain(page)
  // Browsers bring back the page as it was, while the next one has cleared what it finds of forms left behind.
  await page.evaluate(async () => {
    // With persisted set, the event tells the page that it may be kept alive and shown again
    // later.
    dispatchEvent(new PageTransitionEvent('pagehide', { persisted: true }))
    await new Promise(resolve => {
      const request = indexedDB.open('tab_records')
      request.addEventListener('success', () => {
        const clearing = request.result.transaction('entries', 'readwrite')
        clearing.objectStore('entries').clear()
        // The clearing must be complete before the page is told that it is back. Otherwise it
        // could wipe out what the page then stores anew.
        clearing.addEventListener('complete', resolve)
      })
    })
    dispatchEvent(new PageTransitionEvent('pageshow', { persisted: true }))
  })
  // Nothing has been typed since the clearing, so the text can return only if the page stored it
  // again by itself.
  await throwOut(page)
  await expect(comment(page)).toHaveValue('It sticks')
})

test('a complaint that goes on the next day is about that day, unless its user has picked one', async ({
  page,
}) => {
  const day = page.getByRole('group', { name: 'Date of your experience' }).getByRole('button')
  // Set before the form opens, so that its day starts as the 9th. The user picks no day, and after
  // the night the form has to show the 10th.
  await page.clock.setFixedTime('2027-03-09T18:00')
  await complain(page)
  await expect(day).toHaveText(/9/)
  await page.clock.setFixedTime('2027-03-10T08:00')
  await throwOut(page)
  await expect(comment(page)).toHaveValue('It sticks')
  await expect(day).toHaveText(/10/)
})

test('signing out in one tab also clears what a phone has thrown out of another', async ({
  page,
  context,
}) => {
  await complain(page)
  // Leaves the form without going to another page of the app, so that its record is still there
  // when the other tab signs out.
  await page.goto('about:blank')
  const otherTab = await context.newPage()
  await otherTab.goto('/account')
  await press(otherTab, 'Log out')
  await expect(otherTab).toHaveURL('/access/login')
  await new LoginPage(otherTab).signIn(PEOPLE.employee.email)
  // Waits until the new session has begun. Going back without one could end at the login instead
  // of the feedback page.
  await expect(otherTab.getByText('Good')).toBeVisible()
  await page.goBack()
  await expectNewForm(page)
})
