/*
 * Follows existing requests as their user 'lodger': finding them in the list, opening one and
 * sending an update with a photo. Failures are set on the gateway just before the call they should
 * meet and mostly last for one call, so that the retry in the same test succeeds. The numbers of
 * tiles and messages come from the mock data, so a change there changes the expectations here.
 */
import type { Page } from '@playwright/test'
import { attachPhoto } from '../support/attachPhoto'
import { expect, test } from '../support/test'

const LIST = 'GET /v1/accommodationrequests'
const DETAILS = 'GET /v1/accommodationrequests/*'
const COMMENT = 'PUT /v1/accommodationrequests/*/comment'

const button = (page: Page, name: string) => page.getByRole('button', { name, exact: true })
const tiles = (page: Page) => page.getByTestId('tile')
/**
 * Both conditions have to hold for the same element, which leaves out list items that are no
 * messages.
 */
const messages = (page: Page) => page.getByRole('listitem').and(page.locator('.chatMessage'))
const notLoaded = (page: Page) => page.getByText('Something went wrong, data not loaded')

test.use({ signedInAs: 'lodger' })

test('requests are found by place and message, by status, and in the past', async ({ page, gateway }) => {
  await page.goto('/accommodation_request')
  await expect(tiles(page)).toHaveCount(5)
  await page.getByRole('searchbox').fill('tower conference')
  await expect(tiles(page)).toHaveCount(1)
  await expect(tiles(page)).toContainText('Refused')
  await page.getByRole('searchbox').fill('')
  await expect(tiles(page)).toHaveCount(5)

  // A request without a status also shows "Pending", but only the filter "All" finds it.
  await expect(tiles(page).filter({ hasText: 'Pending' })).toHaveCount(2)
  await page.getByRole('button', { name: /All/ }).click()
  await page.getByRole('option', { name: 'Pending' }).click()
  await expect(tiles(page)).toHaveCount(1)
  await page.getByRole('button', { name: /Pending/ }).click()
  await page.getByRole('option', { name: 'All' }).click()

  // Added once the coming requests are loaded, so the only call it can meet is the one for the
  // past arrivals.
  await gateway.addFault({ call: LIST, status: 404, times: 1 })
  await button(page, 'Past arrivals').click()
  await expect(notLoaded(page)).toBeVisible()
  await expect(tiles(page)).toHaveCount(0)
  await button(page, 'Retry').click()
  await expect(tiles(page)).toHaveCount(4)
  await button(page, 'Coming arrivals').click()
  await expect(tiles(page)).toHaveCount(5)
  // The coming requests, the failed past ones and the retry make three. Searching, filtering and
  // going back to “Coming arrivals” must not call again.
  expect(await gateway.callsOf(LIST)).toHaveLength(3)
})

test('a request that did not load says so, and nothing else', async ({ page, gateway }) => {
  await gateway.addFault({ call: DETAILS, status: 400, times: 1 })
  await page.goto('/accommodation_request')
  await tiles(page).first().click()
  await expect(notLoaded(page)).toBeVisible()
  await expect(button(page, 'Update us')).toBeHidden()
  await button(page, 'Retry').click()
  await expect(page.getByTestId('accommodation-request-facts')).toContainText('I arrive with the last train.')
  await expect(messages(page)).toHaveCount(2)
  await expect(messages(page).first().getByRole('img', { name: 'Room 312.png' })).toBeVisible()
})

for (const screen of ['details', 'comment']) {
  test(`a request that no longer exists says so on its page “${screen}”`, async ({ page }) => {
    // A random UUID has the form of an id but belongs to no request.
    await page.goto(`/accommodation_request/${crypto.randomUUID()}/${screen}`)
    await expect(page.getByText('Content you are trying to access does not exist.')).toBeVisible()
  })
}

for (const status of [400, 500]) {
  test(`an update refused with ${status} stays in the form until it gets through`, async ({
    page,
    gateway,
  }) => {
    await page.goto('/accommodation_request')
    await tiles(page).nth(1).click()
    await expect(page.getByText('There are no updates for this request')).toBeVisible()
    await button(page, 'Update us').click()
    // `force` skips Playwright's wait for the button to be ready for a click; the empty comment
    // has to be met with an alert.
    await button(page, 'Submit').click({ force: true })
    await expect(page.getByRole('alertdialog')).toContainText('Comment is a required field.')
    await page.getByRole('alertdialog').getByRole('button').click()

    await page.getByRole('textbox').fill('We come by car.')
    await attachPhoto(page, 'plate.png')
    // Set only now, after the empty attempt, and for a single call.
    await gateway.addFault({ call: COMMENT, status, times: 1 })
    await button(page, 'Submit').click()
    await expect(page.getByText('Something went wrong')).toBeVisible()
    await expect(page.getByRole('textbox')).toHaveValue('We come by car.')

    await button(page, 'Submit').dblclick()
    await expect(messages(page)).toHaveCount(1)
    await expect(messages(page)).toContainText('Ruben Claes')
    await expect(messages(page)).toContainText('plate.png')
    const calls = await gateway.callsOf(COMMENT)
    // One refused call and one that got through: the double click adds no third.
    expect(calls).toHaveLength(2)
    // The photo is sent as base64. Its bytes are simply its own file name, which is why the
    // expected content is made from “plate.png”.
    expect(JSON.parse(calls[1]!.body)).toMatchObject({
      comment: 'We come by car.',
      attachments: [{ id: '#', fileName: 'plate.png', content: Buffer.from('plate.png').toString('base64') }],
    })
  })
}
