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
    await gateway.addFault({ call: COUNTRIES, ...fault })
    for (const path of ['/access/login', '/account/information', '/access/trouble_logging_in']) {
      const before = (await gateway.callsOf(COUNTRIES)).length
      await page.goto(path)
      const retry = page.getByRole('button', { name: 'Retry' })
      await retry.click()
      await expect(retry).toBeEnabled()
      expect((await gateway.callsOf(COUNTRIES)).length - before).toBe(2)
    }
    await gateway.clearFaults()
    await page.getByRole('button', { name: 'Retry' }).click()
    await expect(page.getByText('Please select your country or region')).toBeVisible()
  })

test('a server that never sends the country list is given up, and home opens without it', async ({
  page,
  gateway,
}) => {
  await gateway.addFault({ call: COUNTRIES, delay: 60_000 })
  await page.clock.install()
  const request = page.waitForRequest(/geolocation/)
  await page.goto('/access/login')
  await request
  await page.clock.runFor(10_000)
  await gateway.clearFaults()
  await page.getByRole('button', { name: 'Retry' }).click()
  await new LoginPage(page).signIn(PEOPLE.employee.email)
  await expect(page.getByText('Emma')).toBeVisible()
})
