/*
 * Tests surveys from the list to the sent answers, against the local gateway and a vendor's site
 * that is faked by a route. Faults in the gateway stand for failures and for surveys of other
 * shapes, and each is added before the step that it shall affect. What the client sent is read
 * back from the gateway's recorded calls.
 */
import type { Page } from '@playwright/test'
import { CONTRACT, RIVERSIDE } from '../../gateway/data/sites'
import { expect, test } from '../support/test'

const ANSWERS = 'POST /v2/survey'
const LUNCH = '/surveys/survey-3'

const submit = (page: Page) => page.getByRole('button', { name: 'Submit' })

test('the outside vendor’s survey opens at the vendor, who learns who answers', async ({ page, context }) => {
  // Registered on the context, not the page, because the survey opens in a tab of its own.
  await context.route('https://surveys.example.com/**', route => route.fulfill({ body: 'Hello' }))
  await page.goto('/surveys')
  // The wait starts before the double click, as the new tab could otherwise open unnoticed.
  const [survey] = await Promise.all([
    context.waitForEvent('page'),
    page.getByRole('heading', { name: 'How do you like your workplace?' }).dblclick(),
  ])
  await survey.waitForURL(/surveys\.example\.com/)
  // The test's own page and one survey: the double click must not open a second tab.
  expect(context.pages()).toHaveLength(2)
  // Compares the pairs as a list, so an additional parameter or another order fails too.
  expect([...new URL(survey.url()).searchParams]).toEqual([
    ['campaign', 'spring'],
    ['contact_id', expect.any(String)],
    ['contact_first_name', 'Emma'],
    ['contact_last_name', 'Laurent'],
    ['site_id', RIVERSIDE.id],
    ['site_name', RIVERSIDE.name],
    ['contract_id', CONTRACT.id],
    ['contract_name', CONTRACT.name],
  ])
})

test('a user answers a survey; answers that did not get through are there again', async ({
  page,
  gateway,
}) => {
  await page.goto(LUNCH)
  await expect(submit(page)).toBeDisabled()
  await page.locator('label', { hasText: '4 Stars' }).click()
  // Playwright would wait for a disabled button to become enabled. `force` skips that wait, and
  // the press has to lead the user to the question that lacks an answer.
  await submit(page).click({ force: true })
  await expect(page.getByText('How long did you wait? is required')).toBeVisible()
  const wait = page.getByRole('radiogroup', { name: 'How long did you wait?' })
  await expect(wait.getByRole('radio').first()).toBeFocused()
  await wait.getByText('Longer').click()
  await expect(page.getByText('How long did you wait? is required')).toBeHidden()
  await page.getByRole('checkbox', { name: 'Curries' }).check()
  await page.getByRole('checkbox', { name: 'Soups' }).check()

  const dish = page.getByRole('textbox', { name: 'Your favourite dish' })
  // One character more than the 40 that are allowed.
  await dish.fill('x'.repeat(41))
  await submit(page).click({ force: true })
  await expect(dish).toBeFocused()
  await expect(page.getByText('Maximum number of characters is 40')).toBeVisible()
  // The dish is optional. Left empty, it doesn't appear among the sent responses below.
  await dish.fill('')

  // Only the first attempt fails, so the second one, after going back, gets through.
  await gateway.addFault({ call: ANSWERS, status: 500, times: 1 })
  await submit(page).click()
  await expect(page).toHaveURL('/failed')
  await page.goBack()
  await expect(page.getByRole('checkbox', { name: 'Curries' })).toBeChecked()
  await submit(page).click()
  await expect(page.getByText('Thanks for completing this survey')).toBeVisible()

  const sent = (await gateway.callsOf(ANSWERS)).map(({ body }) => JSON.parse(body) as object)
  expect(sent).toHaveLength(2)
  // The gateway recorded the failed attempt too. Equal bodies show that all answers came back, not
  // just the checkbox that was looked at.
  expect(sent[1]).toEqual(sent[0])
  // The chosen dishes are joined with a colon. Curries was ticked before Soups but comes after it,
  // so the order isn't that of the clicks.
  expect(sent[0]).toEqual({
    survey: { id: 'survey-3', name: 'How was your lunch?' },
    questionResponses: [
      { question: { id: 'lunch-1', name: 'How did you like your meal?', type: 9 }, response: '4' },
      {
        question: { id: 'lunch-2', name: 'How long did you wait?', type: 4 },
        answer: { id: '3', name: 'Longer' },
        response: 'Longer',
      },
      {
        question: { id: 'lunch-3', name: 'What shall we cook more often?', type: 5 },
        response: 'Soups:Curries',
      },
    ],
  })

  // Once the answers are sent, a new visit starts with an empty form.
  await page.goto(LUNCH)
  await expect(page.getByRole('checkbox', { name: 'Curries' })).not.toBeChecked()
})

test('a survey without required questions asks for any answer', async ({ page, gateway }) => {
  // The index serves as the id, so the questions get '0' and '1'. Neither is marked as required.
  const questions = ['Anything good?', 'Anything bad?'].map((questionText, id) => ({
    id: String(id),
    questionText,
    questionType: 2,
  }))
  // The id has to be the one in `LUNCH`, or the page would not find this survey.
  const body = [{ id: 'survey-3', name: 'Lunch', questions }]
  await gateway.addFault({ call: 'GET /v2/survey/list', status: 200, body })
  await page.goto(LUNCH)
  await submit(page).click({ force: true })
  await expect(page.getByRole('textbox', { name: 'Anything good?' })).toBeFocused()
  await expect(page.getByText('Please provide additional information')).toBeVisible()
})

test('a question of a kind that the client does not know shows its help alone, and holds up nothing', async ({
  page,
  gateway,
}) => {
  // The question is required, but the user gets no means to answer it. It must not keep the form
  // from being sent.
  const answers = [{ id: '1', name: 'Upwards' }]
  const questions = [
    { id: 'a', questionText: 'Sort them', questionType: 3, required: true, helpText: 'Best first', answers },
    { id: 'b', questionText: 'Anything else?', questionType: 2 },
  ]
  const body = [{ id: 'survey-3', name: 'Lunch', questions }]
  await gateway.addFault({ call: 'GET /v2/survey/list', status: 200, body })
  await page.goto(LUNCH)
  await expect(page.getByText('Best first')).toBeVisible()
  // A count of 0 would also hold on a page that is still empty, so the help text is awaited first.
  await expect(page.getByText(/Sort them|Upwards/)).toHaveCount(0)
  await page.getByRole('textbox', { name: 'Anything else?' }).fill('No')
  await expect(submit(page)).toBeEnabled()
})

test('a survey may be a page of its own, and one that does not exist says so', async ({ page, context }) => {
  await context.route('https://surveys.example.com/**', route =>
    route.fulfill({ contentType: 'text/html', body: '<h1>Which way do you take?</h1>' }),
  )
  await page.goto('/surveys/survey-4')
  // The vendor's page is shown in a frame within the client, unlike in the first test, where it
  // gets its own tab.
  await expect(page.frameLocator('iframe').getByText('Which way do you take?')).toBeVisible()
  await page.goto('/surveys/gone')
  await expect(page.getByText('Content you are trying to access does not exist')).toBeVisible()
})

test('surveys that did not load are asked for again', async ({ page, gateway }) => {
  for (const [path, call, shown] of [
    ['/surveys', 'GET /v1/contents/homepage', 'How do you like your workplace?'],
    [LUNCH, 'GET /v2/survey/list', 'How long did you wait?'],
  ] as const) {
    // Dropped just once, so that the retry gets the data. The fault has to be there before the
    // page loads.
    await gateway.addFault({ call, drop: true, times: 1 })
    await page.goto(path)
    await expect(page.getByText('Something went wrong, data not loaded')).toBeVisible()
    await page.getByRole('button', { name: 'Retry' }).click()
    await expect(page.getByText(shown)).toBeVisible()
  }
})
