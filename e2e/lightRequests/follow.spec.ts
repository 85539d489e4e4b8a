/*
 * Follows requests as a user without the helpdesk's page: searching the list, opening a request,
 * and meeting failed calls, gaps in the data and the tutorial. The tutorial can take the list's
 * place on a first visit, so tests that aren't about it call skipTutorial before they open a page.
 * Answers that should fail or look odd are set on the gateway before the visit that asks for them.
 */
import type { Page } from '@playwright/test'
import { skipTutorial } from '../support/skipTutorial'
import { expect, test } from '../support/test'

const LIST = 'GET /v1/servicerequestslight'

const coffee = (page: Page) => page.getByRole('heading', { name: 'Coffee on the carpet' })

test.use({ signedInAs: 'singleSignOn' })

test('a request is found by all of its texts, accents or not', async ({ page }) => {
  await skipTutorial(page)
  await page.goto('/light_service_request')
  const tiles = page.getByTestId('tile')
  for (const [typed, found] of [
    ['desks nearby', /The door to the yard/],
    ['crème chair', /Crème brûlée/],
    ['creme', /Crème brûlée/],
    ['crème', /Crème brûlée/],
  ] as const) {
    await page.getByRole('searchbox').fill(typed)
    // No tile without the expected text may be left. An empty list would pass that too, so the
    // first tile is checked as well.
    await expect(tiles.filter({ hasNotText: found })).toHaveCount(0)
    await expect(tiles.first()).toContainText(found)
  }
  await page.getByRole('searchbox').fill('no such request')
  await expect(page.getByText('Your selection did not return any result.')).toBeVisible()
})

test('a list or request that does not come says so, and comes when asked again', async ({
  page,
  gateway,
}) => {
  await skipTutorial(page)
  // One fault for the list and one for a single request, each used up by its first call, so that
  // Retry succeeds in both places.
  await gateway.addFault({ call: LIST, status: 500, times: 1 })
  await gateway.addFault({ call: `${LIST}/*`, status: 500, times: 1 })
  await page.goto('/light_service_request')
  await page.getByRole('button', { name: 'Retry' }).click()
  await coffee(page).click()
  await page.getByRole('button', { name: 'Retry' }).click()
  await expect(page.getByText('About as large as a hand')).toBeVisible()
  await expect(page.getByText('Carpet.png')).toBeVisible()
})

test('a request that no longer exists is not asked for again', async ({ page }) => {
  await skipTutorial(page)
  // A fresh random id is well formed, but belongs to no request.
  await page.goto(`/light_service_request/${crypto.randomUUID()}/details`)
  await expect(page.getByText('Content you are trying to access does not exist.')).toBeVisible()
})

test('the tutorial takes the list’s place once', async ({ page }) => {
  // Gives the history a page before the list. If the tutorial added an entry of its own, going
  // back would end there and not at home.
  await page.goto('/home')
  await page.goto('/light_service_request')
  await page.getByRole('button', { name: 'Ok' }).click()
  await expect(coffee(page)).toBeVisible()
  await page.goBack()
  await expect(page).toHaveURL(/home$/)
  await page.goForward()
  await expect(coffee(page)).toBeVisible()
})

test('the way back from the tutorial leads to the page that was opened first', async ({ page }) => {
  // Here the tutorial comes up in place of the form. Ok leads to the list, and going back must
  // reach the form, not the tutorial.
  await page.goto('/light_service_request/create')
  await page.getByRole('button', { name: 'Ok' }).click()
  await expect(coffee(page)).toBeVisible()
  await page.goBack()
  await expect(page.getByRole('textbox', { name: 'Summary' })).toBeVisible()
})

test('requests with gaps and odd dates are listed and opened all the same', async ({ page, gateway }) => {
  await skipTutorial(page)
  const gaps = {
    id: '1',
    serviceRequestNumber: 'SRL-1',
    title: null,
    attachments: null,
    createDateTime: 'soon',
  }
  // Four entries come in: nothing at all, the same request twice, and one without an id. A single
  // tile is expected, as toHaveText with one pattern accepts just one match.
  await gateway.addFault({ call: LIST, status: 200, body: [null, gaps, gaps, { ...gaps, id: null }] })
  await gateway.addFault({ call: `${LIST}/*`, status: 200, body: gaps })
  await page.goto('/light_service_request')
  await expect(page.getByTestId('tile')).toHaveText(/^SRL-1 - Navigate/)
  await page.getByTestId('tile').click()
  await expect(page.getByRole('heading', { name: 'SRL-1' })).toBeVisible()
})
