/*
 * Walks a signed-in user who has no contract through the choice of a first site, from the public
 * list or by a code. The tests put faults into the gateway first, drive the pages, and expect the
 * same control to work once the fault is used up or cleared. The order in which faults are added
 * decides which answer comes when.
 */
import { OBSERVATORY } from '../../gateway/data/sites'
import { expect, test } from '../support/test'

const BY_CODE = 'GET /v1/sites/by-code'

test.use({ signedInAs: 'withoutContract' })

test('a user without a contract chooses the first site, also after it failed', async ({ page, gateway }) => {
  // Has no count, so the list keeps failing until the faults are cleared.
  await gateway.addFault({ call: 'GET /v1/sites/public', drop: true })
  await gateway.addFault({ call: 'POST /v1/sites/switch/*', status: 500, times: 1 })
  await page.goto('/notifications')
  await expect(page).toHaveURL('/onboarding/start')
  await page.getByRole('button', { name: "Let's go" }).click()
  const retry = page.getByRole('button', { name: 'Retry' })
  await expect(retry).toBeVisible()
  await gateway.clearFaults()
  // Added again because the faults have just been cleared; the first choice still has to fail
  // once.
  await gateway.addFault({ call: 'POST /v1/sites/switch/*', status: 500, times: 1 })
  await retry.click()

  await expect(page.getByRole('link', { name: 'Details' })).toHaveCount(0)
  const choose = page.getByRole('group', { name: OBSERVATORY.name }).getByRole('button', { name: 'Select' })
  await choose.click()
  await expect(page.getByText('Something went wrong')).toBeVisible()
  await choose.click()
  await expect(page).toHaveURL('/home')
  await expect(page.getByText('Lina')).toBeVisible()
})

test('a user who signs out in the midst of it ends at the login', async ({ page, gateway }) => {
  await gateway.addFault({ call: 'GET /v1/sites/public', drop: true })
  await page.goto('/onboarding/location')
  await page.getByRole('button', { name: 'Log out' }).click()
  await expect(page).toHaveURL('/access/login')
})

test('a code leads to its site, or says why not', async ({ page, gateway }) => {
  // The fault that is added last applies first. The client retries after a 401 with a new token, so that has to fail,
  // too.
  await gateway.addFault({ call: BY_CODE, status: 401, times: 2 })
  // So the first code meets this 500, the second meets a 401 and another on the retry with the new
  // token, and the third gets through.
  await gateway.addFault({ call: BY_CODE, status: 500, times: 1 })
  const dialog = page.getByRole('dialog')
  async function enterCode() {
    await page.getByRole('button', { name: 'Select site with code' }).click()
    await dialog.getByRole('textbox').fill(OBSERVATORY.code)
    await dialog.getByRole('button', { name: 'Validate' }).click()
  }
  await page.goto('/onboarding/location')
  await enterCode()
  await expect(dialog.getByText('Something went wrong')).toBeVisible()
  await dialog.getByRole('button', { name: 'Close' }).click()
  await enterCode()
  await expect(dialog.getByText('Unauthorized request due to site restriction level')).toBeVisible()
  // The dialog stayed open with the code in it, so validating again is enough.
  await dialog.getByRole('button', { name: 'Validate' }).click()
  await expect(page).toHaveURL('/home')
})
