/*
 * Checks that a missing country list neither sets off repeated requests nor shuts anybody out.
 * Signed-out visitors get a Retry button, and calls are counted at the gateway to tell the
 * client's own requests from those the user asked for. Home has to open without the list.
 */
import { LoginPage } from '../support/loginPage'
import { PEOPLE } from '../../gateway/data/accounts'
import { expect, test } from '../support/test'

const COUNTRIES = 'GET /v1/geolocation'

test.use({ signedInAs: null })

for (const [failure, fault] of Object.entries({
  'a server error': { status: 500 },
  'a refusal': { status: 400 },
  'no answer': { drop: true },
}))
  test(`after ${failure} the country list is asked for again only when the user wants it`, async ({
    page,
    gateway,
  }) => {
    // Without `times` the fault lasts until `clearFaults`, so the retries in the loop fail as
    // well.
    await gateway.addFault({ call: COUNTRIES, ...fault })
    const countCalls = async () => (await gateway.callsOf(COUNTRIES)).length
    const retry = page.getByRole('button', { name: 'Retry' })
    for (const path of ['/access/login', '/account/information', '/access/trouble_logging_in']) {
      const before = await countCalls()
      await page.goto(path)
      await expect(retry).toBeVisible()
      // If `before` is 4, `asked` may be 5, or 6 with the browser's repeat. The press must then
      // bring exactly one more.
      const asked = await countCalls()
      // Browsers repeat a request once if its connection breaks.
      expect(asked - before).toBeLessThan(3)
      await retry.click()
      await expect.poll(countCalls).toBe(asked + 1)
      await expect(retry).toBeVisible()
    }
    await gateway.clearFaults()
    await retry.click()
    await expect(page.getByText('Please select your country or region')).toBeVisible()
  })

test('a server that never sends the country list is given up, and home opens without it', async ({
  page,
  gateway,
}) => {
  // The answer is held back for a minute, so Retry has to come from the client's own time limit.
  await gateway.addFault({ call: COUNTRIES, delay: 60_000 })
  await page.goto('/access/login')
  const retry = page.getByRole('button', { name: 'Retry' })
  await expect(retry).toBeVisible()
  // The fault must go before the press, or the retry would wait just as long.
  await gateway.clearFaults()
  await retry.click()
  await new LoginPage(page).signIn(PEOPLE.employee.email)
  await expect(page.getByText('Emma')).toBeVisible()
})

test.describe('somebody who is signed in already', () => {
  // Overrides the signed-out setting at the top of the file for this group only.
  test.use({ signedInAs: 'employee' })

  test('finds home open without the country list', async ({ page, gateway }) => {
    await gateway.addFault({ call: COUNTRIES, status: 500 })
    await page.goto('/')
    await expect(page.getByText('Emma')).toBeVisible()
  })
})
