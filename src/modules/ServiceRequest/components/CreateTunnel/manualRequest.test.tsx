/*
 * Drives the creation of a service request in a browser, as the Lumora app with mock data. `open`
 * renders the tunnel at a given step and query, and `fillIn` enters a complete request. Tests
 * change an answer by spying on a getter of `mockResponse`, and hold it back with a promise that
 * they resolve themselves, which fixes the order of events. The setup undoes such spies, moves to
 * another address and marks the tutorial as just displayed.
 */
import { beforeEach, expect, test, vi } from 'vitest'
import { page, userEvent } from 'vitest/browser'
import { AlertPortal } from '@/components/molecules/Alert/AlertPortal'
import { addPendingFile } from '@/components/molecules/Attachments/pendingFiles'
import { renderInApp } from '@/components/testing/renderInApp'
import { history } from '@/helpers/history'
import { sleep } from '@/helpers/misc/wait'
import { userContext } from '@/modules/Core/mocks/bodies'
import { bridge } from '@/native'
import { toast } from '@/telemetry/toast'
import { pagePaths } from '../../config'
import { mockResponse } from '../../mocks/mockResponse'
import { tutorial } from '../../helpers/tutorial'
import CreateTunnel from './CreateTunnel'

// `vi.hoisted` runs ahead of the imports, so modules that read the environment while they load
// already find these values.
vi.hoisted(() => {
  vi.stubEnv('APP_NAME', 'Lumora')
  vi.stubEnv('USE_MOCK_DATA', 'true')
})

// Adds a second site, without which no test could change from one site to another.
vi.mock(import('../../mocks/bodies'), async load => {
  const bodies = await load()
  return { ...bodies, sites: { sites: [...bodies.sites.sites, { id: 'tower', name: 'Tower' }] } }
})

const field = (name: string) => page.getByRole('textbox', { name })
const next = page.getByRole('button', { name: 'Next' })

async function choose(name: string, option: string) {
  await page.getByRole('combobox', { name }).click()
  await page.getByRole('option', { name: option }).click()
}

/**
 * The site comes before the category, because choosing another site empties the category.
 */
async function fillIn() {
  await field('Summary').fill('Lamp')
  await choose('Site', 'Tower')
  await choose('Category', 'Repair')
  await field('Building').fill('Mill')
  await field('Description').fill('It flickers')
}

/**
 * Changes only the building in the body of an answer. The original body is read when the new one
 * is asked for.
 */
const withBuilding = (
  answer: typeof mockResponse.getAssetInformation,
  buildingName: string | null | undefined,
) => ({ ...answer, json: async () => ({ ...((await answer.json()) as object), buildingName }) })

/**
 * The alert portal is rendered beside the tunnel because the first test reads the alert dialog.
 */
const open = (query = '', step = 'describe') =>
  renderInApp(
    <>
      <CreateTunnel />
      <AlertPortal />
    </>,
    {
      path: `${pagePaths.Create}/${step}${query}`,
      core: {
        user: { ...userContext, username: '' },
        context: { theme: null, siteIdBeforeChange: null, site: userContext.site },
      },
    },
  )

beforeEach(() => {
  vi.restoreAllMocks()
  history.replace('/home')
  // With the present moment as its last display, the tutorial doesn't stand in front of the form.
  tutorial.saveTutorial({ lastDisplayed: new Date().toISOString() })
})

test('a request without a list of places: what is missing, the summary, and back with everything kept', async () => {
  await open()
  // `force` skips the check whether the button can be clicked, as the form is still empty here.
  await next.click({ force: true })
  await expect
    .poll(() => [...document.querySelectorAll('[role="alertdialog"] p')].map(line => line.textContent))
    .toEqual([
      'A summary is required.',
      'A category is required.',
      'A building is required.',
      'A description is required.',
    ])
  await page.getByRole('alertdialog').getByRole('button').click()

  await fillIn()
  await next.click()
  await expect.element(page.getByText('Tower / Mill')).toBeVisible()
  await expect.element(page.getByText('Repair')).toBeVisible()

  // In Lumora the location row leads to the describing step, so the whole form can be checked
  // there.
  await page.getByRole('link', { name: /Location/ }).click()
  await expect.element(page.getByRole('combobox', { name: 'Site' })).toHaveValue('Tower')
  await expect.element(page.getByRole('combobox', { name: 'Category' })).toHaveValue('Repair')
  await expect.element(field('Building')).toHaveValue('Mill')
})

test('the summary takes over what has been corrected also from who returns without “Next”', async () => {
  const toForm = page.getByRole('link', { name: /Location/ })
  const back = page.getByRole('button', { name: 'Return to the previous page' })
  const category = page.getByRole('combobox', { name: 'Category' })
  await open()
  await fillIn()
  await next.click()
  await toForm.click()
  // Opens the list of sites and leaves it by keyboard without a choice. This must not count as a
  // change of site: the summary below still shows the category.
  await page.getByRole('combobox', { name: 'Site' }).click()
  await userEvent.keyboard('{Tab}{Tab}')
  await field('Room').fill('2.14')
  // Goes back without “Next”, so the room has to reach the draft as it is typed.
  await back.click()
  await expect.element(page.getByText('Tower / Mill / 2.14')).toBeVisible()
  await expect.element(page.getByText('Repair')).toBeVisible()

  await toForm.click()
  // Another site empties the category. The summary can't be shown without one and redirects, which
  // is why going back ends at the form with an empty field.
  await choose('Site', userContext.site!.name)
  await back.click()
  await expect.element(category).toHaveValue('')
  await choose('Category', 'Cleaning')
  await back.click()
  await expect.element(page.getByText(`${userContext.site!.name} / Mill / 2.14`)).toBeVisible()
})

test('a reloaded summary is sent only once it can name the category', async () => {
  const form = await open()
  await fillIn()
  await next.click()
  // Stands in for a reload: the next `open` starts with new components and has only the kept draft
  // to go by.
  await form.unmount()

  // Read before the getter is replaced; afterwards the same expression would return the changed
  // answer.
  const answer = mockResponse.getServiceRequestTypes
  const late = Promise.withResolvers<object>()
  vi.spyOn(mockResponse, 'getServiceRequestTypes', 'get').mockReturnValue({
    ...answer,
    json: () => late.promise,
  })
  // Opens the summary directly, while the names of the categories are still held back.
  await open('', 'confirm')
  // This click must have no effect. `force` is needed because the button is disabled while it
  // loads.
  await page.getByRole('button', { name: 'Loading' }).click({ force: true })
  late.resolve((await answer.json()) as object)
  await expect.element(page.getByText('Repair')).toBeVisible()
  // That “Submit” is still offered shows that the early click has sent nothing.
  await expect.element(page.getByRole('button', { name: 'Submit' })).toBeEnabled()
})

test('a request that has arrived is not offered again, unless something changes', async () => {
  const submit = page.getByRole('button', { name: 'Submit' })
  const toForm = page.getByRole('link', { name: /Location/ })
  await open()
  await fillIn()
  await next.click()
  await submit.click()
  await expect.element(page.getByText('Thank You')).toBeVisible()

  // From the thanks back to the summary, on to the form, and forward again without a change: the
  // summary then offers “Ok” instead of “Submit”.
  history.goBack()
  await toForm.click()
  await next.click()
  await expect.element(page.getByRole('button', { name: 'Ok' })).toBeVisible()
  await toForm.click()
  // A new title makes it a request that has not been sent yet, so “Submit” returns.
  await field('Summary').fill('Another lamp')
  await next.click()
  await expect.element(submit).toBeVisible()
})

test('what is deleted while a photo is being prepared is missed before the next step', async () => {
  const photo = Promise.withResolvers<boolean>()
  await open()
  await fillIn()
  // While this file is pending, “Next” appears as a loading button. A click on it is remembered
  // until the photo is ready.
  void addPendingFile(() => photo.promise)
  await page.getByRole('button', { name: 'Loading' }).click()
  // Emptied after the click but before the photo is done, so the fields have to be checked once
  // more when the wait ends.
  await field('Description').fill('')
  photo.resolve(true)
  await expect.element(page.getByText('A description is required.')).toBeVisible()
})

test('an asset’s code in the address fills in its place, which then stays', async () => {
  // The mock asset is in the North Wing, room 2.14. Its place locks the fields for site and
  // building, while the description stays open.
  await open('?code=LYO-1')
  await expect.element(field('Building')).toHaveValue('North Wing')
  await expect.element(field('Building')).toBeDisabled()
  await expect.element(field('Room')).toHaveValue('2.14')
  await expect.element(page.getByRole('combobox', { name: 'Site' })).toBeDisabled()
  await expect.element(field('Description')).toBeEnabled()
})

test.each([null, undefined])(
  'an asset whose building is %s leaves the place to its user',
  async buildingName => {
    const answer = mockResponse.getAssetInformation
    // The first read of the getter gives the asset without a building, later ones the usual
    // answer. A repeated look-up would thus bring North Wing.
    vi.spyOn(mockResponse, 'getAssetInformation', 'get')
      .mockReturnValue(answer)
      .mockReturnValueOnce(withBuilding(answer, buildingName))
    await open('?code=LYO-1')
    await expect.element(field('Room')).toHaveValue('2.14')
    await expect.element(field('Room')).toBeEnabled()
    // With no building from the asset, the user has to be able to enter one, although the room was
    // filled in.
    await field('Building').fill('Mill')
    await expect.element(field('Building')).toHaveValue('Mill')
  },
)

test('of two codes the later one counts, also when the earlier answer is the slower one', async () => {
  const answer = mockResponse.getAssetInformation
  const slow = Promise.withResolvers<object>()
  // The first look-up, for FAR-1, waits for `slow`; the second, for LYO-1, is answered at once.
  vi.spyOn(mockResponse, 'getAssetInformation', 'get')
    .mockReturnValue(answer)
    .mockReturnValueOnce({ ...answer, json: () => slow.promise })
  await open('?code=FAR-1')
  history.replace(`${pagePaths.Create}/describe?code=LYO-1`)
  await expect.element(field('Building')).toHaveValue('North Wing')
  // The answer to the first code arrives last and names another building, so it would show if it
  // were still applied.
  slow.resolve({ ...((await answer.json()) as object), buildingName: 'Depot' })
  await expect.element(field('Room')).toHaveValue('2.14')
  await expect.element(field('Building')).toHaveValue('North Wing')
})

test('an asset of a site that takes no requests says so, and locks nothing', async () => {
  const answer = mockResponse.getAssetInformation
  // The id of this site is in neither the mock list nor the added entry, so the asset can't be
  // matched.
  vi.spyOn(mockResponse, 'getAssetInformation', 'get').mockReturnValue({
    ...answer,
    json: async () => ({ siteId: 'elsewhere', buildingName: 'Depot', roomName: '1' }),
  })
  const showError = vi.spyOn(toast, 'error')
  await open('?code=FAR-1')
  await expect
    .poll(() => showError.mock.lastCall?.[0])
    .toBe("We're sorry, this QR code does not match your registered location.")
  // Nothing of the asset may remain: the building is empty and open, and the site is still the
  // user's own.
  await expect.element(field('Building')).toHaveValue('')
  await expect.element(field('Building')).toBeEnabled()
  await expect.element(page.getByRole('combobox', { name: 'Site' })).toHaveValue(userContext.site!.name)
})

test('an asset that can’t be looked up says so, and leaves the form to its user', async () => {
  const answer = mockResponse.getAssetInformation
  // Only the status changes; the body still holds a place, which must not be used.
  vi.spyOn(mockResponse, 'getAssetInformation', 'get').mockReturnValue({ ...answer, status: 500 })
  const showError = vi.spyOn(toast, 'error')
  await open('?code=LYO-1')
  await expect.poll(() => showError.mock.lastCall?.[0]).toBe('Something went wrong, data not loaded')
  await expect.element(field('Building')).toBeEnabled()
})

test.each([
  ['can’t be looked up', { status: 500 }],
  ['is looked up too late', {}],
])('who goes on without an asset that %s keeps the place that they have entered', async (_why, failure) => {
  // In both cases the first answer differs from the later ones. The status 500 makes it a failure;
  // the empty object leaves the status alone, so that it waits for `late`.
  const answer = mockResponse.getAssetInformation
  const late = Promise.withResolvers<object>()
  vi.spyOn(mockResponse, 'getAssetInformation', 'get')
    .mockReturnValue(answer)
    .mockReturnValueOnce({ ...answer, json: () => late.promise, ...failure })
  await open('?code=LYO-1')
  await fillIn()
  await next.click()
  await expect.element(page.getByText('Tower / Mill')).toBeVisible()
  // The answer comes when the user has already reached the summary, and must no longer touch the
  // form.
  late.resolve((await answer.json()) as object)
  await page.getByRole('button', { name: 'Return to the previous page' }).click()
  // Time for a second look-up.
  await sleep(100)
  // A second look-up would get the usual answer and replace Mill with North Wing.
  await expect.element(field('Building')).toHaveValue('Mill')
})

test('another asset that can’t be looked up at first replaces the place of the one before on the way back', async () => {
  const answer = mockResponse.getAssetInformation
  await open('?code=LYO-1')
  await expect.element(field('Building')).toHaveValue('North Wing')
  // Site and building come from the asset and are locked, so `fillIn` can't be used here.
  await field('Summary').fill('Lamp')
  await choose('Category', 'Repair')
  await field('Description').fill('It flickers')
  // For the second code the first look-up fails and the next one gives Depot.
  vi.spyOn(mockResponse, 'getAssetInformation', 'get')
    .mockReturnValue(withBuilding(answer, 'Depot'))
    .mockReturnValueOnce({ ...answer, status: 500 })
  const showError = vi.spyOn(toast, 'error')
  history.replace(`${pagePaths.Create}/describe?code=LYO-2`)
  await expect.poll(() => showError.mock.calls.length).toBe(1)
  // The form still holds the place of the first asset, not one that the user has entered. On the
  // way back the second code is therefore looked up again, and its building wins.
  await next.click()
  await page.getByRole('button', { name: 'Return to the previous page' }).click()
  await expect.element(field('Building')).toHaveValue('Depot')
})

test('the place of a scanned asset stays although the code in the address can be looked up later', async () => {
  const answer = mockResponse.getAssetInformation
  // The answers are used up in order: a failure for the code in the address, the usual asset for
  // the scanned code, and Depot for whatever is asked after that.
  vi.spyOn(mockResponse, 'getAssetInformation', 'get')
    .mockReturnValue(withBuilding(answer, 'Depot'))
    .mockReturnValueOnce({ ...answer, status: 500 })
    .mockReturnValueOnce(answer)
  vi.spyOn(bridge, 'isNative').mockReturnValue(true)
  vi.spyOn(bridge.camera, 'permission').mockResolvedValue('granted')
  vi.spyOn(bridge.camera, 'requestPermission').mockResolvedValue('granted')
  // The scanner delivers its code as soon as it is started, with no camera involved.
  vi.spyOn(bridge.scanner, 'start').mockImplementation(async read => read('https://any.example/?code=LYO-1'))
  const showError = vi.spyOn(toast, 'error')
  await open('?code=LYO-2')
  await expect.poll(() => showError.mock.calls.length).toBe(1)
  await fillIn()
  // The scan replaces the building that `fillIn` has just entered.
  await page.getByRole('button', { name: 'Scan QR Code' }).click()
  await expect.element(field('Building')).toHaveValue('North Wing')
  await next.click()
  await page.getByRole('button', { name: 'Return to the previous page' }).click()
  // Time for a second look-up.
  await sleep(100)
  // Depot here would mean that the code in the address was looked up again and had displaced the
  // scanned asset.
  await expect.element(field('Building')).toHaveValue('North Wing')
})

test('sites that did not come are asked for again', async () => {
  const answer = mockResponse.getServiceRequestsSites
  // The first fetch fails with 404 and the next one succeeds, so a choice of site is possible only
  // after “Retry” has asked again.
  vi.spyOn(mockResponse, 'getServiceRequestsSites', 'get')
    .mockReturnValue(answer)
    .mockReturnValueOnce({ ...answer, status: 404 })
  await open()
  await page.getByRole('button', { name: 'Retry' }).click()
  await choose('Site', 'Tower')
  await expect.element(page.getByRole('combobox', { name: 'Site' })).toHaveValue('Tower')
})
