/*
 * Sends a call for help from the login pages while signed out, and makes sure that nothing typed
 * is lost when the sending fails or is broken off. The first test also pins down the text that the
 * answers are put together into.
 */
import { expect, test } from '../support/test'

const FEEDBACK = 'POST /v1/feedback'

test.use({ signedInAs: null })

test('a call for help that did not get through comes back as it was typed', async ({ page, gateway }) => {
  await gateway.addFault({ call: FEEDBACK, status: 401, times: 1 })
  await page.goto('/access/trouble_logging_in')
  const submit = page.getByRole('button', { name: 'Submit' })
  // "force" skips Playwright's wait for an enabled button, so that the press reaches the empty
  // form and brings up its messages.
  await submit.click({ force: true })
  await expect(page.getByText('Company is required')).toBeVisible()
  expect(await gateway.callsOf(FEEDBACK)).toEqual([])

  const answers = {
    'Email address': 'sam.oduya@example.com',
    'Mobile phone': '123456',
    Company: ' Halden ',
    'What went wrong?': 'The code never comes',
  }
  for (const [name, answer] of Object.entries(answers)) await page.getByRole('textbox', { name }).fill(answer)
  await submit.click()
  await expect(page).toHaveURL('/failed')
  await page.goBack()
  // Nothing is filled in again after going back, so this sends what the form has kept.
  await submit.click()
  await expect(page.getByText("We'll get back to you")).toBeVisible()
  // The first recorded call was refused; the second one got through.
  const [, sent] = await gateway.callsOf(FEEDBACK)
  // The answers travel as one text, joined by a comma, a blank and a line break. The blanks around
  // the company are gone, and the location, which was left empty, reads "none provided".
  expect((JSON.parse(sent!.body) as { comment: string }).comment.split(', \n')).toEqual([
    'Language: en-US',
    'Geography: FR',
    'E-mail: sam.oduya@example.com',
    'Phone: 123456',
    'Company: Halden',
    'City / location name: none provided',
    'What went wrong: The code never comes',
  ])
})

test('a call for help that is cut off by going back to the login says so, and waits', async ({
  page,
  gateway,
}) => {
  // Holds the answer back for five seconds, so that the user leaves while the call is still under
  // way.
  await gateway.addFault({ call: FEEDBACK, delay: 5000, times: 1 })
  await page.goto('/access/trouble_logging_in')
  const problem = page.getByRole('textbox', { name: 'What went wrong?' })
  for (const [name, answer] of Object.entries({
    'Email address': 'sam.oduya@example.com',
    'Mobile phone': '123456',
    Company: 'Halden',
  }))
    await page.getByRole('textbox', { name }).fill(answer)
  await problem.fill('The code never comes')
  await page.getByRole('button', { name: 'Submit' }).click()
  await page.getByRole('button', { name: 'Return to the previous page' }).click()
  await expect(page.getByText('Something went wrong')).toBeVisible()
  // Loads the page afresh, so the text must have been kept outside the page's memory.
  await page.goto('/access/trouble_logging_in')
  await expect(problem).toHaveValue('The code never comes')
})
