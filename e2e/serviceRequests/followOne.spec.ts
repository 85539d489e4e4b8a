/*
 * Opens single service requests and checks their facts, their conversation, the form for comments
 * and the feedback on closed ones. The list is the usual way in, by openRequest; other tests start
 * from the home page or from the address of a request. Where a call is made to fail or to hang,
 * the test then looks at two things: whether the user's input is still there, and how many calls
 * the gateway has recorded. The tutorial is skipped before each test, since it would otherwise
 * stand in the way.
 */
import type { Page } from '@playwright/test'
import { photo } from '../../gateway/data/pictures'
import { REQUESTS } from '../../gateway/data/serviceRequests'
import { skipTutorial } from '../support/skipTutorial'
import { expect, test } from '../support/test'

const COMMENT = 'PUT /v1/servicerequests/*/comment'
const FEEDBACK = 'POST /v2/feedback'
const RADIATOR = 'The radiator by the window stays cold'
const MESSAGE = 'It drips now.\nSee the <b>photo</b>.'
const CHAIRS = 'Please bring four more chairs'
/**
 * The picture for the upload, in base64. The same string is expected in the comment that is sent,
 * so the way through the form must not alter its bytes.
 */
const PIXEL =
  'iVBORw0KGgoAAAANSUhEUgAAAAEAAAABCAYAAAAfFcSJAAAADUlEQVR42mNk+M9QDwADhgGAWjR9awAAAABJRU5ErkJggg=='

async function openRequest(page: Page, title: string) {
  await page.goto('/service_request')
  await page.getByText(title).click()
  // The heading shows that the request itself is open, so callers can go on without waiting.
  await expect(page.getByRole('heading', { name: 'Conversation' })).toBeVisible()
}

/**
 * An element must meet both conditions, which leaves out list items that aren't messages.
 */
const messages = (page: Page) => page.getByRole('listitem').and(page.locator('.chatMessage'))
/**
 * The exact name matters: otherwise "Feedback" would also match the button "Feedback sent".
 */
const button = (page: Page, name: string) => page.getByRole('button', { name, exact: true })

/** Clicks the star, because its radio button is invisible. */
const rate = (page: Page, question: string, stars: string) =>
  page.getByRole('group', { name: question }).locator('label', { hasText: stars }).click()

test.beforeEach(({ page }) => skipTutorial(page))

test('a request tells where it stands; a picture that fails hides nothing else', async ({ page }) => {
  // Picks out one picture by the id in its query. The route is set before the request opens, so
  // that the first attempt to load the picture already fails.
  const isRadiator = ({ searchParams }: URL) => searchParams.has('id', photo('Radiator'))
  await page.route(isRadiator, route => route.fulfill({ status: 404 }))
  await openRequest(page, RADIATOR)
  const facts = page.getByTestId('service-request-facts')
  await expect(facts).toContainText('Room 1108 / Riverside Campus')
  await expect(facts).toContainText('have moved & work elsewhere.')
  await expect(messages(page).first()).toContainText('The part arrives tomorrow.')
  // The picture can't be shown, but still has its file name as its accessible name.
  await expect(facts.getByRole('img')).toHaveAccessibleName('Thermostat.png')
})

test('markup in a request is text in its title, harmless in its description', async ({ page, gateway }) => {
  // The request has no status, which the page shows as "Pending". Title and description are
  // escaped alike: in the title "&lt;b&gt;" is decoded to "<b>" and stays visible as text, while
  // in the description it becomes a real element.
  const serviceRequest = {
    id: 'd1f0',
    displayTitle: 'Heat &amp; &lt;b&gt;noise&lt;/b&gt;',
    createdOn: '2026-03-02T08:00:00Z',
    description: '&lt;b&gt;Since May&lt;/b&gt;&lt;img src="/none.png" onerror="document.body.remove()"&gt;',
  }
  const call = 'GET /v1/servicerequests/d1f0'
  // With status 200 and a body, the fault serves as a prepared answer for a request of this id.
  await gateway.addFault({ call, status: 200, body: { serviceRequest } })
  await page.goto('/service_request/d1f0/details')
  await expect(page.getByRole('heading', { level: 2, name: 'Heat & <b>noise</b>' })).toBeVisible()
  await expect(page.locator('b', { hasText: 'Since May' })).toBeVisible()
  await expect(page.getByText('Pending')).toBeVisible()
  // The bold text is kept, but no image with a handler. Had the handler run, it would have removed
  // the whole body of the page, and the texts above with it.
  await expect(page.locator('img[onerror]')).toHaveCount(0)
})

test('a request that does not come can be asked for again; one that is gone is not there', async ({
  page,
  gateway,
}) => {
  const { id } = REQUESTS.find(({ title }) => title === RADIATOR)!
  await gateway.addFault({ call: `GET /v1/servicerequests/${id}`, drop: true, times: 1 })
  await page.goto(`/service_request/${id}/details`)
  await button(page, 'Retry').click()
  await expect(page.getByRole('heading', { name: 'Conversation' })).toBeVisible()

  await page.goto('/service_request/gone/details')
  await expect(page.getByText('does not exist')).toBeVisible()
  // Asking again can't bring back a request that doesn't exist, so no retry is offered.
  await expect(button(page, 'Retry')).toBeHidden()
})

test('the first comment stands above the button when the request opens again', async ({ page }) => {
  await openRequest(page, 'Water under the sink in the tea kitchen')
  await button(page, 'Update Us').click()
  // Eight lines make the message tall, so that it would reach under the button if the page left no
  // room for it.
  await page.getByRole('textbox').fill('It drips.\n'.repeat(8))
  await button(page, 'Submit').click()
  await expect(messages(page)).toHaveCount(1)
  const getGap = async () => {
    const [message, update] = [
      await messages(page).boundingBox(),
      await button(page, 'Update Us').boundingBox(),
    ]
    // The distance from the lower edge of the message to the upper edge of the button. With a
    // message at 100 that is 200 high and a button at 320 it is 20; an overlap gives a negative
    // number.
    return message && update && update.y - message.y - message.height
  }
  await expect.poll(getGap).toBeGreaterThan(0)
})

test('who has opened a request at home finds the way back there after a comment, too', async ({ page }) => {
  await page.goto('/home')
  await page.locator('#service-request-widget').getByText(RADIATOR).click()
  await button(page, 'Update Us').click()
  await page.getByRole('textbox').fill('It is cold')
  await button(page, 'Submit').click()
  await expect(messages(page).filter({ hasText: 'It is cold' })).toBeVisible()
  // A single step must lead home. Neither the form for the comment nor the list may come in
  // between.
  await button(page, 'Return to the previous page').click()
  await expect(page).toHaveURL('/home')
})

test.describe('a comment with a photo', () => {
  test.beforeEach(async ({ page }) => {
    await openRequest(page, RADIATOR)
    await button(page, 'Update Us').click()
    // The button is checked while the form is still empty, because the text that follows enables
    // it.
    await expect(button(page, 'Submit')).toBeDisabled()
    await page.getByRole('textbox').fill(MESSAGE)
    const file = { name: 'drops.png', mimeType: 'image/png', buffer: Buffer.from(PIXEL, 'base64') }
    await page.getByTestId('file-input').setInputFiles(file)
    await expect(button(page, 'drops.png')).toBeVisible()
  })

  test('stays in the form until it gets through', async ({ page, gateway }) => {
    // Only the first attempt is refused, so the same form can be submitted again without any
    // change.
    await gateway.addFault({ call: COMMENT, status: 400, times: 1 })
    await button(page, 'Submit').click()
    await expect(page.getByText('Something went wrong')).toBeVisible()
    await expect(page.getByRole('textbox')).toHaveValue(MESSAGE)

    await button(page, 'Submit').click()
    await expect(page).toHaveURL(/\/details$/)
    await expect(messages(page).first()).toContainText('Emma Laurent')
    // The tags must be visible as typed: a comment is shown as text, not as markup.
    await expect(messages(page).first()).toContainText('See the <b>photo</b>.')
    await expect(messages(page).first()).toBeInViewport()
    await expect(messages(page).first().getByRole('img', { name: 'drops.png' })).toBeVisible()
    // The failed attempt must not leave a second copy of the message in the conversation.
    await expect(messages(page).filter({ hasText: 'It drips now.' })).toHaveCount(1)
    // The first recorded call is the refused one. The second must still carry both the text and
    // the picture.
    const [, sent] = await gateway.callsOf(COMMENT)
    expect(JSON.parse(sent!.body)).toMatchObject({
      comment: MESSAGE,
      attachments: [{ id: 'id', fileName: 'drops.png', content: PIXEL }],
    })
    // One step back reaches the list, so the form must not be left in the history after a comment
    // was sent.
    await page.goBack()
    await expect(page).toHaveURL('/service_request')
  })

  test('is there again when the page is reloaded while it is on its way', async ({ page, gateway }) => {
    await gateway.addFault({ call: COMMENT, delay: 30_000, times: 1 })
    await button(page, 'Submit').click()
    // The page is reloaded only once the call is known to have left; the reload must then restore
    // the form without sending again.
    await expect.poll(() => gateway.callsOf(COMMENT)).toHaveLength(1)
    await page.reload()
    await expect(page.getByRole('textbox')).toHaveValue(MESSAGE)
    await expect(button(page, 'drops.png')).toBeVisible()
    expect(await gateway.callsOf(COMMENT)).toHaveLength(1)
  })

  test('is there again when the user returns after a server error', async ({ page, gateway }) => {
    await gateway.addFault({ call: COMMENT, status: 503, times: 1 })
    await button(page, 'Submit').click()
    await expect(page.getByText('Something went wrong')).toBeVisible()
    await button(page, 'Return to the previous page').click()
    // Waits for the conversation to show. On a page that is still empty, the next check would pass
    // without proving anything.
    await expect(messages(page)).not.toHaveCount(0)
    await expect(messages(page).filter({ hasText: 'It drips now.' })).toHaveCount(0)
    await button(page, 'Update Us').click()
    await expect(page.getByRole('textbox')).toHaveValue(MESSAGE)
    await expect(button(page, 'drops.png')).toBeVisible()
  })
})

test('a closed request is rated once; a complaint is thanked for like a compliment', async ({
  page,
  gateway,
}) => {
  await openRequest(page, CHAIRS)
  await button(page, 'Feedback').click()
  await expect(button(page, 'Submit')).toBeDisabled()
  // The forced click gets past the disabled state. The form answers by moving the focus to the
  // first question without a rating.
  await button(page, 'Submit').click({ force: true })
  await expect(page.getByRole('radio', { name: '1 Star' })).toBeFocused()
  await rate(page, 'Overall', '1 Star')
  await rate(page, 'efficiency', '2 Stars')

  await gateway.addFault({ call: FEEDBACK, status: 400, times: 1 })
  await button(page, 'Submit').click()
  await expect(page).toHaveURL('/failed')
  // The failure has a page of its own, and the step back from it must find the chosen stars again.
  await page.goBack()
  // The radio button is never visible, so the check asks only for its presence and its state.
  await expect(page.getByRole('radio', { name: '2 Stars', checked: true })).toBeAttached()
  await button(page, 'Submit').click()
  await expect(page).toHaveURL(/\/feedback_success$/)

  const [, sent] = await gateway.callsOf(FEEDBACK)
  // Sets aside the fields that vary from run to run or are checked on their own, so that the rest
  // can be compared in full.
  const { feedbackDate, siteId, serviceRequestId, title, ...rating } = JSON.parse(sent!.body) as Record<
    string,
    string
  >
  // These three only have to be there; their values aren't compared.
  expect([feedbackDate, siteId, serviceRequestId]).not.toContain(undefined)
  expect(title).toMatch(/^Feedback about SR #SR-\d+$/)
  // One star overall becomes "Poor" and two for efficiency become "Fair". The comment was left
  // empty and is sent as "No Comment", and this rating counts as a complaint.
  expect(rating).toEqual({
    generalSentiment: { id: '224960004', name: 'Poor' },
    efficiencyRating: { id: '224960003', name: 'Fair' },
    comment: 'No Comment',
    feedbackType: { id: '224960001', name: 'Complaint type' },
  })

  await button(page, 'Back to this service request').click()
  // Back at the request, the button stays disabled under its new name, so no second rating can be
  // started from it.
  await expect(button(page, 'Feedback sent')).toBeDisabled()
})
