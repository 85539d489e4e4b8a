/*
 * Checks the feedback form from the choice of words in its sentence to the result of sending it,
 * with a failed attempt and a second try. `fillIn` brings the form to the point where it can be
 * sent, and `readSent` reads from the gateway what arrived there. The tests can thus compare the
 * contents and the number of sendings, not just what the page says.
 */
import type { Page } from '@playwright/test'
import { RIVERSIDE } from '../../gateway/data/sites'
import type { GatewayControl } from '../support/gateway'
import { pauseAfterPresses } from '../support/pauseAfterPresses'
import { expect, test } from '../support/test'

const FEEDBACK = 'POST /v1/feedback'

const field = (page: Page, name: string) => page.getByRole('textbox', { name })
const press = (page: Page, name: string | RegExp) => page.getByRole('button', { name }).click()

/**
 * The kind comes first, because the second half of the sentence appears only after it. The date is
 * left alone, which the retry test relies on.
 */
async function fillIn(page: Page) {
  await page.goto('/feedback')
  await press(page, /Complaint/)
  await press(page, 'Reception')
  await field(page, 'Subject').fill('Door')
  await field(page, 'Comment').fill('It sticks')
}

/**
 * Gives the bodies in the order of the calls, including those that were answered with a fault.
 */
const readSent = async (gateway: GatewayControl) =>
  (await gateway.callsOf(FEEDBACK)).map(({ body }) => JSON.parse(body) as Record<string, string>)

test('a user completes the sentence, changes it, picks a day and sends the feedback', async ({
  page,
  gateway,
}) => {
  await page.goto('/feedback')
  await expect(page.getByText('Your feedback will be linked to the site Riverside Campus.')).toBeVisible()
  await expect(page.getByText('in regards to')).toBeHidden()
  const logRequest = page.getByRole('button', { name: 'Log a request' })
  await expect(logRequest).toBeVisible()

  await press(page, /Complaint/)
  await expect(page.getByText('in regards to')).toBeVisible()
  // Pressing the chosen kind again takes the choice back, and the second half of the sentence goes
  // with it.
  await press(page, /Complaint/)
  await expect(page.getByText('in regards to')).toBeHidden()
  await press(page, /Compliment/)
  await expect(logRequest).toBeHidden()
  await expect(page.getByRole('group', { name: 'I want to provide a' })).toBeFocused()
  await press(page, 'Cafeteria')
  await field(page, 'Subject').fill('Soup')

  // This takes back the kind once more, but now with a topic and a subject filled in. Both must
  // survive the change to another kind.
  await press(page, /Compliment/)
  await press(page, /Feedback 💬/)
  await expect(logRequest).toBeHidden()
  await expect(page.getByText(/I want to provide a\s*Feedback 💬\s*in regards to\s*Cafeteria/)).toBeVisible()
  await expect(field(page, 'Subject')).toHaveValue('Soup')

  const submit = page.getByRole('button', { name: 'Submit' })
  await expect(submit).toBeDisabled()
  // Playwright would wait for a disabled button to become enabled; `force` skips that. The click
  // still has to name the missing field and move the focus there.
  await submit.click({ force: true })
  await expect(page.getByText('Comment is required')).toBeVisible()
  await expect(field(page, 'Comment')).toBeFocused()
  await field(page, 'Comment').fill('Very good')
  await page.getByText('Date of your experience').locator('..').getByRole('button').click()
  const calendar = page.getByRole('dialog')
  // The 12th of last month is past whatever today is; on the 5th, the 12th of this month would
  // still be to come.
  await calendar.getByRole('button', { name: /previous/i }).click()
  await calendar.getByRole('gridcell').getByText('12', { exact: true }).click()
  await expect(calendar).toBeHidden()
  await submit.click()
  await expect(page.getByText('Your feedback was submitted')).toBeVisible()

  const [sent] = await readSent(gateway)
  expect(sent).toMatchObject({
    siteId: RIVERSIDE.id,
    title: 'Cafeteria - Soup',
    comment: 'Very good',
    feedbackType: { id: '224960002', name: 'Feedback type' },
  })
  // Only the day is compared, since month and year depend on when the test runs.
  expect(new Date(sent!.feedbackDate!).getDate()).toBe(12)
  // This belongs to how the request is made and must not end up in its body.
  expect(sent).not.toHaveProperty('withAccessToken')

  await press(page, 'New feedback')
  await expect(page.getByRole('button', { name: /Complaint/ })).toBeVisible()
  await expect(page.getByText('in regards to')).toBeHidden()
})

for (const [why, fault] of [
  ['fails on the server', { status: 500 }],
  ['is cut off', { drop: true }],
] as const) {
  test(`feedback that ${why} goes out once, and comes back as it was for another try`, async ({
    page,
    gateway,
  }) => {
    await fillIn(page)
    // The delay keeps the first sending under way while the second click of the double click
    // arrives. With `times: 1` the later try gets through.
    await gateway.addFault({ call: FEEDBACK, times: 1, delay: 500, ...fault })
    await page.getByRole('button', { name: 'Submit' }).dblclick()
    await expect(page.getByText('your feedback was not submitted')).toBeVisible()
    // One call means that neither the second click nor the failure itself has sent the feedback
    // again.
    expect(await readSent(gateway)).toHaveLength(1)

    await pauseAfterPresses(page)
    await press(page, 'Retry')
    await expect(
      page.getByText(/I want to provide a\s*Complaint 😕\s*in regards to\s*Reception/),
    ).toBeVisible()
    await expect(field(page, 'Comment')).toHaveValue('It sticks')
    await press(page, 'Submit')
    await expect(page.getByText('Your feedback was submitted')).toBeVisible()
    const [first, second] = await readSent(gateway)
    // Nobody has picked a day, so it is that of each try.
    expect(second).toEqual({ ...first, feedbackDate: second!.feedbackDate })
  })
}
