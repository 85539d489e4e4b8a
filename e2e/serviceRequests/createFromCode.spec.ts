/*
 * Starts service requests from the code of a place, either by showing the code to the camera or by
 * opening the path that it stands for. The tests follow a known place into the form, and check
 * what happens when the text is no place, the site lacks the place or a call fails.
 */
import { findLocations } from '../../gateway/data/locations'
import { OBSERVATORY, RIVERSIDE } from '../../gateway/data/sites'
import { showCode } from '../support/camera'
import { RequestForm } from '../support/requestForm'
import { expect, test } from '../support/test'

const CREATION = 'POST /v1/servicerequests'
const LEAK = { title: 'The tap drips', description: 'Since Monday.' }
/**
 * Takes the first place on level 4. Places without a level are passed over.
 */
const roomIn = (siteId: string) => findLocations(siteId)!.find(({ level }) => level?.level === 4)!

test('a scanned code of another site takes the user there and finds the place', async ({ page }) => {
  const room = roomIn(OBSERVATORY.id)
  const form = new RequestForm(page)
  // The code must be in front of the camera before the scan starts. It names a site other than the
  // one the user is at.
  await showCode(page, `https://any.example/service_request/qr/${OBSERVATORY.id}/${room.id}`)
  await form.open()
  await page.getByRole('button', { name: 'Scan QR Code' }).click()
  await expect(page.getByText('You are now at Observatory Tower')).toBeVisible()
  await form.choose(room.name)
  await expect(page.getByText(room.title!).first()).toBeVisible()
})

test('a scanned text that is no place says so without asking the server', async ({ page, gateway }) => {
  await showCode(page, 'https://any.example/elsewhere')
  await new RequestForm(page).open()
  await page.getByRole('button', { name: 'Scan QR Code' }).click()
  await expect(page.getByText("This QR code isn't a valid code")).toBeVisible()
  // The text is turned down in the browser, before any call to validate it.
  expect(await gateway.callsOf('GET /v1/servicerequests/validateqrcode')).toEqual([])
})

test('a request for a scanned place that fails is sent again from the same form', async ({
  page,
  gateway,
}) => {
  const room = roomIn(OBSERVATORY.id)
  const path = `/service_request/qrcreate/${OBSERVATORY.id}/${room.id}`
  const form = new RequestForm(page)
  await page.goto(path)
  await form.describe(LEAK)
  await form.next.click()
  await expect(form.row('Location')).toContainText(room.title!)
  // The place comes from the code, so its row has no link for changing it.
  await expect(form.row('Location').getByRole('link')).toBeHidden()

  await gateway.addFault({ call: CREATION, times: 1, status: 503 })
  await form.submit.click()
  await page.getByRole('button', { name: 'Retry' }).click()
  // The place is in the path, so the retry leads straight to the description, without a choice of
  // place.
  await expect(page).toHaveURL(`${path}/describe`)
  await expect(form.title).toHaveValue(LEAK.title)
  await form.next.click()
  await form.submit.click()
  await expect(page.getByRole('heading', { name: 'Thank You' })).toBeVisible()
  // The first call is the one that failed; the second must carry the same text and place.
  const [, call] = await gateway.callsOf(CREATION)
  expect(JSON.parse(call!.body)).toMatchObject({ ...LEAK, siteId: OBSERVATORY.id, locationId: room.id })
})

test('a place that the site doesn’t have leads home, and one that can’t be looked up offers another try', async ({
  page,
  gateway,
}) => {
  const path = `/service_request/qrcreate/${RIVERSIDE.id}`
  await page.goto(`${path}/unknown`)
  await expect(page).toHaveURL('/home')

  // With no limit on its number of uses, this fault lasts until clearFaults.
  await gateway.addFault({ call: 'GET /v1/servicerequests/locations', status: 404 })
  const room = roomIn(RIVERSIDE.id)
  await page.goto(`${path}/${room.id}`)
  const retry = page.getByRole('button', { name: 'Retry' })
  await expect(retry).toBeVisible()
  // The locations are also prefetched. If that succeeded, there would be nothing to retry.
  await page.waitForLoadState('networkidle')
  await gateway.clearFaults()
  await retry.click()
  await expect(page.getByText(room.title!)).toBeVisible()
})
