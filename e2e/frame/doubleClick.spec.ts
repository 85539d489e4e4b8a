/*
 * Two browser tests play the second half of a double click onto whatever has appeared under the
 * pointer since the first. A click takes the page to a new screen, message or dialog, the test
 * waits until that is visible, and then it presses again at the same spot. What is still open, and
 * which calls the gateway has recorded, show whether the second press had an effect.
 */
import type { Page } from '@playwright/test'
import { RequestForm } from '../support/requestForm'
import { expect, test } from '../support/test'

/**
 * The second press of a double click, at the position of the pointer. Then waits, because some controls react with a
 * delay.
 */
async function pressAgain(page: Page) {
  // With a click count of 2 the browser reports this press as part of a double click, so the page
  // can tell it from a new single click. No coordinates are given, so the pointer has to be left
  // where the first click was made.
  await page.mouse.down({ clickCount: 2 })
  await page.mouse.up({ clickCount: 2 })
  await page.waitForTimeout(200)
}

test('a double click on “Next” leaves it to the user to send what the next page shows', async ({
  page,
  gateway,
}) => {
  const form = new RequestForm(page)
  await form.fillIn('Café du quai', { title: 'The tab drips', description: 'Since Monday' })
  await expect(form.submit).toBeVisible()
  await pressAgain(page)

  await form.row('Title').getByRole('link').click()
  await form.title.fill('The tap drips')
  await form.next.click()
  await form.submit.click()
  await expect(page.getByRole('heading', { name: 'Thank You' })).toBeVisible()
  // If the second press had sent the form, the first call would hold “The tab drips” and the later
  // one would land in the rest, so both expectations would fail.
  const [sent, ...others] = await gateway.callsOf('POST /v1/servicerequests')
  expect(sent!.body).toContain('The tap drips')
  expect(others).toEqual([])
})

test('a double click opens a message or a dialog, and leaves it open', async ({ page, gateway }) => {
  await page.goto('/notifications')
  await page.getByRole('button', { name: 'Lift B is out of service' }).click()
  const message = page.getByRole('alertdialog')
  await expect(message).toBeVisible()
  await pressAgain(page)
  await expect(message).toBeVisible()
  const READ = 'POST /v1/notifications/*/close'
  expect(await gateway.callsOf(READ)).toEqual([])
  // The place of the button is taken while the message is open, because an element that isn't
  // visible has no box. Escape and the two clicks at bare coordinates then follow without a pause,
  // and the message must still be closed on the server just once.
  const ok = (await message.getByRole('button', { name: 'Ok' }).boundingBox())!
  await page.keyboard.press('Escape')
  await page.mouse.click(ok.x + 5, ok.y + 5)
  await page.mouse.click(5, 5)
  await expect(message).toBeHidden()
  expect(await gateway.callsOf(READ)).toHaveLength(1)

  await page.goto('/account')
  await page.getByText('Mobile number').click()
  const dialog = page.getByRole('dialog')
  await expect(dialog).toBeVisible()
  await pressAgain(page)
  await expect(dialog).toBeVisible()
})
