/*
 * Browser tests of the features for which the app turns to a phone: the code scanner, the camera,
 * the printer and the share sheet. A Phone is installed on the page before the first navigation,
 * with options for what it refuses, lacks or answers late. The tests then press buttons as a user
 * would, and check either the calls that the phone has recorded or what the page shows afterwards.
 */
import { OBSERVATORY } from '../../gateway/data/sites'
import { Phone } from '../support/phone'
import { RequestForm } from '../support/requestForm'
import { expect, test } from '../support/test'

const scan = { name: 'Select site with QR Scanner' }

test('the phone’s scanner reads a site’s code from behind the page', async ({ page, gateway }) => {
  const phone = new Phone(page)
  const sideBar = page.getByTestId('sidebar')
  await phone.install()
  await page.setViewportSize({ width: 820, height: 1180 })
  await page.goto('/sites')
  // The side bar has to be seen first, or the later check that it is hidden would pass without
  // proving anything.
  await expect(sideBar).toBeVisible()
  await page.getByRole('button', scan).click()
  // The scan starts some time after the press, so the calls are polled. The whole list is
  // compared: one call, for QR codes alone.
  await expect.poll(() => phone.callsOf('BarcodeScanner.startScan')).toEqual([{ formats: ['QR_CODE'] }])
  await expect(page.getByRole('button', scan)).toBeHidden()
  await expect(sideBar).toBeHidden()
  await phone.send('barcodesScanned', { barcodes: [{ rawValue: OBSERVATORY.code }] })
  await expect.poll(() => gateway.callsOf('POST /v1/sites/switch/*')).toHaveLength(1)
  // The scan has to be ended after the code is read, and the side bar has to return with it.
  await expect.poll(() => phone.callsOf('BarcodeScanner.stopScan')).toHaveLength(1)
  await expect(sideBar).toBeVisible()
})

test('who does not allow the camera is told at once what that means', async ({ page }) => {
  await new Phone(page).install({ cameraAnswer: 'prompt-with-rationale' })
  await page.goto('/sites')
  await page.getByRole('button', scan).click()
  await expect(page.getByRole('alertdialog')).toContainText('Allow access to the camera', { timeout: 5000 })
})

test('who thinks for long about the camera opens it with a press of its own', async ({ page }) => {
  // The answer has to come before the fixed wait below is over: 5500 against 6000. By then the
  // first press is too old for the browser to open a file chooser on its strength.
  await new Phone(page).install({ thinkingTime: 5500 })
  const form = new RequestForm(page)
  await form.open()
  await form.choose('Café du quai')
  await page.getByRole('button', { name: 'Add photos' }).click()
  const dialog = page.getByRole('dialog', { name: 'Add an attachment' })
  await dialog.getByRole('button', { name: 'Take a picture' }).click()
  // A fixed delay, because any check of the page by Playwright would count as a press.
  await page.waitForTimeout(6000)
  await expect(dialog.getByRole('button', { name: 'Add a file from your device' })).toBeHidden()
  // The wait begins before the press, as the event could otherwise pass before anyone listens.
  const camera = page.waitForEvent('filechooser')
  await dialog.getByRole('button', { name: 'Take a picture' }).click()
  expect(await (await camera).element().getAttribute('capture')).toBe('camera')
})

for (const [path, name] of [
  ['/sites', 'Select site with QR Scanner'],
  ['/legal/terms_of_use/current', 'Download'],
] as const)
  test(`the button "${name}" says so where the phone app lacks what it needs`, async ({ page }) => {
    await new Phone(page).install({ missingPlugins: ['BarcodeScanner', 'Printer'] })
    await page.goto(path)
    await page.getByRole('button', { name }).click()
    await expect(page.getByText('Something went wrong')).toBeVisible()
    // After the failure the button has to be there for another try, not still hidden as it is
    // during a scan.
    await expect(page.getByRole('button', { name })).toBeVisible()
  })

test('a phone prints a document, which also saves it', async ({ page }) => {
  const phone = new Phone(page)
  await phone.install()
  await page.goto('/legal/terms_of_use/current')
  await page.getByRole('button', { name: 'Download' }).click()
  await expect.poll(() => phone.callsOf('Printer.printHtml')).toHaveLength(1)
  const [printed] = await phone.callsOf('Printer.printHtml')
  // Any heading or paragraph tag will do as proof of content, while the name must equal the page's
  // title exactly.
  expect(printed).toEqual({ html: expect.stringMatching(/<h\d|<p/), name: await page.title() })
})

test('who closes the share sheet has done nothing wrong', async ({ page }) => {
  const phone = new Phone(page)
  await phone.install({ refusals: { 'Share.share': 'Share canceled' } })
  await page.goto('/content')
  await page.getByRole('button', { name: 'Share' }).first().click()
  await expect.poll(() => phone.callsOf('Share.share')).toHaveLength(1)
  // A check for something hidden passes at once, so an error message first gets half a second to
  // appear.
  await page.waitForTimeout(500)
  await expect(page.getByText('Something went wrong')).toBeHidden()
})
