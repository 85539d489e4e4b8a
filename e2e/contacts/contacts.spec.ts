/*
 * Follows a user from the contact list to a call, an e-mail or a message sent through the feedback
 * service. The small locator functions find a contact by its heading and the fields of the form by
 * their labels, and writeTo joins the two pages. Faults set on the gateway before a page opens
 * make its calls fail or replace the answer. The remaining tests cover the places where links or
 * messages are not offered: Teams on a phone and a site without feedback.
 */
import type { Page } from '@playwright/test'
import { OBSERVATORY } from '../../gateway/data/sites'
import { expectNoScriptRan, HOSTILE } from '../support/hostileMarkup'
import { expect, test } from '../support/test'

const LIST = 'GET /v1/sites/*/contacts'
const SEND = 'POST /v1/feedback'

/**
 * The exact heading picks one list item, and links are then looked up inside it, since names such
 * as call and write recur in other contacts.
 */
const contact = (page: Page, name: string) =>
  page.getByRole('listitem').filter({ has: page.getByRole('heading', { name, exact: true }) })
const subject = (page: Page) => page.getByRole('textbox', { name: 'Subject' })
const comment = (page: Page) => page.getByRole('textbox', { name: 'Comment' })

async function writeTo(page: Page, name: string) {
  await page.goto('/contacts')
  await contact(page, name).getByRole('link', { name: 'write' }).click()
  // The subject is filled in from the contact, so waiting for it also ensures that the form is
  // ready before a test types a comment.
  await expect(subject(page)).toHaveValue(name)
}

test('a user finds a contact, to call or to write to', async ({ page }) => {
  await page.goto('/contacts')
  const desk = contact(page, 'Food & Drink')
  await expect(desk.getByRole('link', { name: 'call' })).toHaveAttribute('href', 'tel:+33 4 72 00 10 12')
  // An unescaped ampersand would end the subject after Food and start another field of the mailto
  // address.
  await expect(desk.getByRole('link', { name: 'e-mail' })).toHaveAttribute(
    'href',
    'mailto:food.drink@example.com?subject=Food%20%26%20Drink',
  )
  await expect(page.getByText('some sites may not have reception')).toBeVisible()

  // The words may come in another order and case than in the contact, and each may match a
  // different field: 72 is not part of the heading that is found.
  await page.getByRole('searchbox', { name: 'Search' }).fill('second LIAM 72')
  await expect(page.getByRole('heading', { level: 3 })).toHaveText(['Liam Byrne, first aid, second floor'])
  await page.getByRole('searchbox', { name: 'Search' }).fill('nobody')
  await expect(page.getByText('Your selection did not return any result.')).toBeVisible()
})

/** Teams on a phone has no window around the client, but talks to it through these functions. */
function standInForTeams() {
  const answers: Record<string, unknown[]> = {
    initialize: ['content', 'ios', '', '2.0.0'],
    getContext: [{ hostName: 'Teams' }],
  }
  function framelessPostMessage(message: string) {
    const { id, func } = JSON.parse(message) as { id: number; func: string }
    const { onNativeMessage } = window as unknown as { onNativeMessage: (answer: object) => void }
    // The answer carries the id of its request, by which the client finds the waiting call. The
    // timeout delivers it after the call has returned, as a real host would.
    setTimeout(() => onNativeMessage({ data: { id, args: answers[func] } }))
  }
  Object.assign(window, { nativeInterface: { framelessPostMessage } })
}

test('in Teams on a phone, contacts are plain text, as their links would not open', async ({ page }) => {
  // This has to come before goto, so that the functions exist when the client's own scripts start.
  // Playwright sends the function as source text, so it can't use anything declared outside
  // itself.
  await page.addInitScript(standInForTeams)
  await page.goto('/contacts')
  await expect(contact(page, 'Reception').getByRole('img', { name: 'call' })).toBeVisible()
  // The icon checked above remains as an image, but nothing in the contact may be a link.
  await expect(contact(page, 'Reception').getByRole('link')).toHaveCount(0)
})

test('the last of many contacts is reached by scrolling', async ({ page }) => {
  await page.goto('/contacts')
  // Only 25 contacts are rendered at first. Bringing the last of them into view adds the other
  // five.
  await expect(page.getByRole('heading', { level: 3 })).toHaveCount(25)
  await page.getByRole('heading', { level: 3 }).last().scrollIntoViewIfNeeded()
  await expect(page.getByRole('heading', { level: 3 })).toHaveCount(30)
})

test('contacts that did not come are asked for again', async ({ page, gateway }) => {
  await gateway.addFault({ call: LIST, drop: true, times: 1 })
  await page.goto('/contacts')
  await expect(page.getByText('Something went wrong, data not loaded')).toBeVisible()
  await page.getByRole('button', { name: 'Retry' }).click()
  await expect(contact(page, 'Reception')).toBeVisible()
})

test('whoever has no e-mail address gets a message', async ({ page, gateway }) => {
  await writeTo(page, 'Post room')
  await comment(page).fill('Is there a parcel for me?')
  await page.getByRole('button', { name: 'Submit' }).click()
  await expect(page).toHaveURL('/contacts/success')
  await expect(page.getByText('Your message was submitted.')).toBeVisible()
  // An empty list of calls would leave sent undefined, and the next line would throw.
  const [sent] = await gateway.callsOf(SEND)
  expect(JSON.parse(sent!.body)).toMatchObject({
    title: 'Contact Us - Post room',
    comment: 'Is there a parcel for me?',
  })
  await page.getByRole('button', { name: 'To home' }).click()
  await expect(page).toHaveURL('/home')
})

test('a message that was not sent waits for another try, and for no other contact', async ({
  page,
  gateway,
}) => {
  // Only the first sending fails. Retry leads back to the form, which must still hold the comment.
  await gateway.addFault({ call: SEND, status: 500, times: 1 })
  await writeTo(page, 'Post room')
  await comment(page).fill('Is there a parcel for me?')
  await page.getByRole('button', { name: 'Submit' }).click()
  await expect(page.getByText('your message was not submitted')).toBeVisible()
  await page.getByRole('button', { name: 'Retry' }).click()
  await expect(subject(page)).toHaveValue('Post room')
  await expect(comment(page)).toHaveValue('Is there a parcel for me?')

  await page.getByRole('button', { name: 'Return to the previous page' }).click()
  await page.goBack()
  // The unsent comment belongs to Post room, so the form of another contact has to start empty.
  await writeTo(page, 'Lost property')
  await expect(comment(page)).toHaveValue('')
})

test('a site without feedback offers no messages', async ({ page }) => {
  await page.goto('/sites')
  // The choice of a site has to be finished, which the return to the home page shows, before the
  // contacts are opened.
  await page.getByRole('group', { name: OBSERVATORY.name }).getByRole('button', { name: 'Select' }).click()
  await expect(page).toHaveURL('/home')
  await page.goto('/contacts')
  // On the default site both contacts have a write link, on which writeTo relies. Here Post room
  // is left with a single link and Lost property with none.
  await expect(contact(page, 'Post room').getByRole('link')).toHaveCount(1)
  await expect(contact(page, 'Lost property').getByRole('link')).toHaveCount(0)
})

test('markup from the server runs no script', async ({ page, gateway }) => {
  // The leading quote in phone would close an attribute that was put together from plain strings.
  const hostile = { id: 'a', name: `Name ${HOSTILE}`, phone: `"${HOSTILE}`, email: `${HOSTILE}@example.com` }
  // Three entries give one heading: null is skipped, and the second entry with the id a counts as
  // a duplicate.
  await gateway.addFault({ call: LIST, status: 200, body: { siteContacts: [hostile, null, hostile] } })
  await page.goto('/contacts')
  await expect(page.getByRole('heading', { level: 3 })).toHaveCount(1)
  await expectNoScriptRan(page)
})
