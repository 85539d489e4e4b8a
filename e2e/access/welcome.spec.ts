/*
 * Checks the first steps of a new user: choosing a language on the welcome page, and being greeted
 * by name. The language tests click through the tiles and the dialog, then let "begin" send the
 * profile and compare the language code in it, so they test what is saved as well as what is
 * shown.
 */
import type { Page } from '@playwright/test'
import type { GatewayControl } from '../support/gateway'
import { expect, test } from '../support/test'

const PROFILE = 'POST /v1/user/context'

/**
 * The click returns before the profile has been sent, so this polls until one call is recorded and
 * then reads the language from its body. It expects no earlier profile call in the same test.
 */
async function begin(page: Page, gateway: GatewayControl) {
  await page.getByRole('button', { name: 'Begin' }).click()
  await expect.poll(() => gateway.callsOf(PROFILE)).toHaveLength(1)
  const [sent] = await gateway.callsOf(PROFILE)
  return (JSON.parse(sent!.body) as { preferredLanguageCode: string }).preferredLanguageCode
}

/**
 * Matches a part of the text, so "Other" would still find the tile once it reads "Other
 * (Svenska)".
 */
const tile = (page: Page, name: string) => page.getByRole('listitem').filter({ hasText: name })

test('looking at the other languages changes nothing', async ({ page, gateway }) => {
  await page.goto('/welcome')
  await tile(page, 'Deutsch').click()
  await tile(page, 'Other').click()
  // Selected in the dialog but not validated; closing must leave the earlier choice in force.
  await page.getByRole('dialog').getByText('Svenska').click()
  await page.getByRole('dialog').getByRole('button', { name: 'Close' }).click()
  await expect(tile(page, 'Deutsch').getByRole('radio')).toBeChecked()
  expect(await begin(page, gateway)).toBe('de-DE')
})

test('another language is taken once it is validated', async ({ page, gateway }) => {
  await page.goto('/welcome')
  await tile(page, 'Other').click()
  await page.getByRole('dialog').getByText('Svenska').click()
  await page.getByRole('dialog').getByRole('button', { name: 'Validate' }).click()
  await expect(tile(page, 'Other (Svenska)').getByRole('radio')).toBeChecked()
  expect(await begin(page, gateway)).toBe('sv-SE')
})

test('a new user is welcomed by the name they gave, though it be one only', async ({ page, gateway }) => {
  // Answers with a profile whose last name is empty, in place of the stored one.
  await gateway.addFault({
    call: 'GET /v1/user/context',
    status: 200,
    body: { firstName: 'Zeno', lastName: '' },
  })
  await page.goto('/access/validation?redirectedFrom=LoginPage')
  // The exclamation mark must follow the first name directly, so a blank left over from the empty
  // last name would fail here.
  await expect(page.getByText(/^Welcome Zeno!/)).toBeVisible()
})
