/*
 * Drives the creation of a service request through the browser, from the choice of a place over
 * the description and the summary to the thanks. The tests walk these steps with RequestForm and
 * then compare what the page shows with the calls that the gateway has recorded. Faults and held
 * calls are set up before the click on submit, because they act on the call which that click
 * sends. Several tests step back, leave or reload while the call is still open, and so pin down
 * when a draft is kept and when it is dropped.
 */
import { PEOPLE } from '../../gateway/data/accounts'
import { findLocations } from '../../gateway/data/locations'
import { RIVERSIDE } from '../../gateway/data/sites'
import type { GatewayControl } from '../support/gateway'
import { holdCall } from '../support/holdCall'
import { LoginPage } from '../support/loginPage'
import { RequestForm } from '../support/requestForm'
import { skipTutorial } from '../support/skipTutorial'
import { expect, test } from '../support/test'

const CREATION = 'POST /v1/servicerequests'
const ACCOUNT = '/v1/user/context'
/**
 * The description holds a line break, a tag, angle brackets and an entity. A step that escaped,
 * parsed or flattened the text would change it, and the comparisons with this same constant would
 * fail.
 */
const LEAK = {
  title: 'The tap drips',
  description: 'Since Monday.\nAsk <b>Ann</b> <ann@example.com> &amp; co.',
}

/**
 * Matches the whole title, so the caller has to give place, floor and building exactly as the data
 * does. A title that isn't there gives undefined, and the test then stops when it reads the id.
 */
const findPlace = (title: string) => findLocations(RIVERSIDE.id)!.find(place => place.title === title)!

/** Waits for the update, which the client sends after it has opened the thank-you page. */
async function readAccountUpdate(gateway: GatewayControl) {
  const getUpdates = () => gateway.callsOf(`POST ${ACCOUNT}`)
  await expect.poll(getUpdates).toHaveLength(1)
  // The calls are read once more, since expect.poll only asserts and returns no value.
  const [update] = await getUpdates()
  return JSON.parse(update!.body) as object
}

test('a new user reads the tutorial, browses to a place, describes the request, corrects it and sends it', async ({
  page,
  gateway,
}) => {
  const form = new RequestForm(page)
  // The tutorial isn't skipped here, so it comes before the form, and its button has to lead on to
  // the choice of a place.
  await page.goto('/service_request/create')
  await expect(page.getByText('This is your workplace support hub')).toBeVisible()
  await page.getByRole('button', { name: 'Ok' }).click()
  await expect(page).toHaveURL('/service_request/create/locate')
  await expect(page.getByText('Not on Riverside Campus?')).toBeVisible()

  await form.goInto('Forge')
  await form.goInto('Floor 1')
  await expect(page.getByText('Forge / Floor 1')).toBeVisible()
  await form.choose('North aisle')
  await expect(page.getByText('North aisle, Floor 1, Forge')).toBeVisible()

  // The button looks disabled, but says what is missing when it is pressed.
  await expect(form.next).toBeDisabled()
  // Without force, Playwright would wait for the button to become enabled and time out.
  await form.next.click({ force: true })
  const alert = page.getByRole('alertdialog')
  await expect(alert.getByRole('paragraph')).toHaveText([
    'A title is required.',
    'A description is required.',
  ])
  await alert.getByRole('button').click()

  // The title is misspelt so that the summary offers something to correct. The way back to the
  // form must then keep the description and the attachment.
  await form.describe({ ...LEAK, title: 'The tab drips' })
  await form.attach('tap.png')
  await form.next.click()

  await form.row('Title').getByRole('link').click()
  await expect(form.description).toHaveValue(LEAK.description)
  await form.title.fill(LEAK.title)
  await form.next.click()
  await expect(form.row('Attachments')).toContainText('tap.png')
  // The test has typed no phone number, so this one was filled in for the user.
  await expect(form.row('Phone number')).toContainText('+33 6 12 34 56 78')
  await form.submit.click()
  await expect(page.getByRole('heading', { name: 'Thank You' })).toBeVisible()

  const place = findPlace('North aisle, Floor 1, Forge')
  const [call] = await gateway.callsOf(CREATION)
  // Other fields may be in the body, but the list of images must have exactly this one entry. The
  // content expected for the picture is its own file name in base64: "tap.png" becomes
  // "dGFwLnBuZw==".
  expect(JSON.parse(call!.body)).toMatchObject({
    ...LEAK,
    siteId: RIVERSIDE.id,
    locationId: place.id,
    roomText: '',
    raisedForId: '',
    images: [{ id: '', fileName: 'tap.png', content: Buffer.from('tap.png').toString('base64') }],
  })
  const preferred = { preferredLocationId: place.id, mobile: '+33 6 12 34 56 78' }
  // The array of one demands a single update, while objectContaining lets that update carry more
  // fields than the two named here.
  await expect
    .poll(async () =>
      (await gateway.callsOf(`POST ${ACCOUNT}`)).map(({ body }) => JSON.parse(body) as object),
    )
    .toEqual([expect.objectContaining(preferred)])

  await page.getByRole('button', { name: 'Go to Home' }).click()
  await page.goto('/service_request')
  await page.getByText(LEAK.title).click()
  // Playwright folds white space when it matches by text, so the line break in the description
  // doesn't matter here.
  await expect(page.getByTestId('service-request-facts').getByText(LEAK.description)).toBeVisible()
})

// "zur" has to reach "Zürich" without the umlaut, in lower case and as a mere beginning of the
// word. The other two rows search in Korean and in Japanese script.
for (const [typed, found] of [
  ['ecluse zur', 'Zürich'],
  ['부산', '부산'],
  ['パリ', 'パリ'],
] as const) {
  test(`a search for "${typed}" finds the room ${found}`, async ({ page }) => {
    const form = new RequestForm(page)
    await form.open()
    await form.search(typed)
    await expect(form.place(found).first()).toBeVisible()
    // "Forge" stands on the first level when nothing is searched for, so its absence shows that
    // the search has narrowed the list.
    await expect(form.place('Forge')).toBeHidden()
  })
}

test('a place in the user’s own words is sent, and is still there after a step back', async ({
  page,
  gateway,
}) => {
  const form = new RequestForm(page)
  await form.open()
  await page.getByRole('button', { name: 'Enter location manually' }).click()
  // The next line types into whatever has the focus, so the words would get lost if the field
  // didn't have it.
  await expect(page.getByRole('textbox', { name: 'Location name' })).toBeFocused()
  await page.keyboard.type('Behind the bicycles')
  await page.getByRole('button', { name: 'Confirm' }).click()
  await form.describe(LEAK)

  await page.goBack()
  await page.getByRole('button', { name: 'Enter location manually' }).click()
  await expect(page.getByRole('textbox', { name: 'Location name' })).toHaveValue('Behind the bicycles')
  await page.getByRole('button', { name: 'Confirm' }).click()
  await expect(form.title).toHaveValue(LEAK.title)
  await form.next.click()
  // A place in the user's own words has no id that could be kept as the preferred location, and
  // the summary shows no checkbox for it.
  await expect(page.getByRole('checkbox')).toBeHidden()
  await form.submit.click()
  await expect(page.getByRole('heading', { name: 'Thank You' })).toBeVisible()
  const [call] = await gateway.callsOf(CREATION)
  // The two fields take turns: a place from the list is sent as its id with an empty roomText, one
  // in the user's own words as roomText with an empty id.
  expect(JSON.parse(call!.body)).toMatchObject({ locationId: '', roomText: 'Behind the bicycles' })
})

test('a request that is written while another is on its way is sent, too', async ({ page, gateway }) => {
  const form = new RequestForm(page)
  await form.fillIn('Café du quai', LEAK)
  // The first request is held until the second one stands on the summary. Its late success must
  // neither clear the second draft nor keep it from being sent.
  const letArrive = await holdCall(page, '/v1/servicerequests')
  await form.submit.click()
  await page.goBack()
  await form.describe({ title: 'The lamp flickers', description: 'Above the stairs.' })
  await form.next.click()
  await letArrive()
  await form.submit.click()
  await expect(page.getByRole('heading', { name: 'Thank You' })).toBeVisible()
  const sent = await gateway.callsOf(CREATION)
  // Both titles are expected in the order of sending, so a lost second request fails here, and so
  // does a first one that is sent twice.
  expect(sent.map(({ body }) => (JSON.parse(body) as { title: string }).title)).toEqual([
    LEAK.title,
    'The lamp flickers',
  ])
})

test('a request that was changed on its way, and then left, is not in the next one', async ({ page }) => {
  const form = new RequestForm(page)
  await form.fillIn('Café du quai', LEAK)
  const letArrive = await holdCall(page, '/v1/servicerequests')
  await form.submit.click()
  await page.goBack()
  // The draft now differs from what is being sent. Leaving for the account page has to drop it,
  // even though the answer arrives only afterwards.
  await form.title.fill('The tap leaks')
  await page.getByRole('link', { name: 'Account' }).click()
  await expect(page.getByRole('heading', { name: 'Account' })).toBeVisible()
  await letArrive()
  await page.goBack()
  await form.choose('Café du quai')
  // An empty title rules out both the text that was sent and the change that was made after it.
  await expect(form.title).toHaveValue('')
})

// A refusal, a server error and a broken connection must look the same to the user: the same
// message, and a draft that is still complete.
for (const [why, fault] of [
  ['is refused', { status: 400 }],
  ['fails on the server', { status: 500 }],
  ['is cut off', { drop: true }],
] as const) {
  test(`a request that ${why} can be sent again as it was`, async ({ page, gateway }) => {
    const form = new RequestForm(page)
    await form.open()
    await form.choose('Café du quai')
    // The number differs from the one in the account, so the check after the retry would notice if
    // the form were filled from the account again.
    await form.describe({ ...LEAK, phone: '0123' })
    await form.attach('tap.png')
    await form.next.click()
    // The fault is used up by the first attempt, so the second one gets through.
    await gateway.addFault({ call: CREATION, times: 1, ...fault })
    await form.submit.click()
    await expect(page.getByText('your service request was not created')).toBeVisible()

    await page.getByRole('button', { name: 'Retry' }).click()
    await expect(page.getByRole('heading', { name: 'Selected Location' })).toBeVisible()
    await form.choose('Café du quai')
    await expect(form.title).toHaveValue(LEAK.title)
    await expect(form.phone).toHaveValue('0123')
    await expect(page.getByRole('button', { name: 'tap.png', exact: true })).toBeVisible()
    await form.next.click()
    await form.submit.click()
    await expect(page.getByRole('heading', { name: 'Thank You' })).toBeVisible()
    // The failed attempt counts as well: one call that failed and one that succeeded.
    expect(await gateway.callsOf(CREATION)).toHaveLength(2)
  })
}

test('what is typed outlives the renewal of the session, and is gone once the user has left', async ({
  page,
  gateway,
}) => {
  const form = new RequestForm(page)
  await form.open()
  await form.choose('Café du quai')
  await form.describe(LEAK)
  await form.attach('tap.png')

  // The access token has expired. It is refreshed while the next page shows.
  await page.evaluate(() => localStorage.setItem('accessTokenValidTill', '0'))
  await form.next.click()
  await expect(form.row('Attachments')).toContainText('tap.png')
  // The poll waits for the refresh, so that what follows checks the draft after the session was
  // renewed, not before.
  await expect.poll(() => gateway.callsOf('POST /v2/oauth/token')).toHaveLength(1)
  await form.row('Title').getByRole('link').click()
  await expect(form.description).toHaveValue(LEAK.description)

  await page.getByRole('link', { name: 'Account' }).click()
  await expect(page.getByRole('heading', { name: 'Account' })).toBeVisible()
  await page.goBack()
  // The step back from the account page ends at the choice of a place instead of the summary,
  // because the draft is gone.
  await expect(page).toHaveURL('/service_request/create/locate')
  await form.choose('Café du quai')
  await expect(form.title).toHaveValue('')
})

test('a request on its way when the page is reloaded is there again, and goes out when the user says so', async ({
  page,
  gateway,
}) => {
  const form = new RequestForm(page)
  await form.fillIn('Café du quai', LEAK)
  // The delay is far longer than the reload takes, so the page is left without an answer to its
  // call.
  await gateway.addFault({ call: CREATION, times: 1, delay: 30_000 })
  await form.submit.click()
  // The call must have reached the gateway before the reload, or the test would only cover a
  // request that was never sent.
  await expect.poll(() => gateway.callsOf(CREATION)).toHaveLength(1)
  await page.reload()
  await expect(form.row('Title')).toContainText(LEAK.title)
  // The count is still one: the reload brings back the summary, but sends nothing by itself.
  expect(await gateway.callsOf(CREATION)).toHaveLength(1)

  await form.submit.click()
  await expect(page.getByRole('heading', { name: 'Thank You' })).toBeVisible()
  await page.goto('/service_request/create')
  await form.choose('Café du quai')
  // Once the request has got through, a new form must start empty, although the draft outlived the
  // reload before.
  await expect(form.title).toHaveValue('')
})

test('every way back leads up one level at a time, and out only from the top', async ({ page }) => {
  const form = new RequestForm(page)
  await skipTutorial(page)
  await page.goto('/service_request')
  await page.getByRole('button', { name: 'Request service' }).click()
  // The browser's step back and the page's own button must behave alike. Each round ends on the
  // top level, where the next one starts.
  const ways = [
    () => page.goBack(),
    () => page.getByRole('button', { name: 'Return to the previous page' }).click(),
  ]
  for (const goBack of ways) {
    await form.goInto('Forge')
    await form.goInto('Floor 1')
    await expect(page.getByText('Forge / Floor 1')).toBeVisible()
    await goBack()
    await expect(form.place('Floor 1')).toBeVisible()
    await goBack()
    await expect(form.place('Forge')).toBeVisible()
    await expect(page).toHaveURL('/service_request/create/locate')
  }
  await form.goInto('Forge')
  await form.goInto('Floor 1')
  await form.choose('North aisle')
  await page.goBack()
  // The place was chosen two levels down. A step back from the description shows the choice of a
  // place again, and the next one already leads out, not through "Floor 1" and "Forge".
  await expect(page.getByRole('heading', { name: 'Select a location' })).toBeVisible()
  await page.goBack()
  await expect(page).toHaveURL('/service_request')
})

test('a request goes out once, and a failure finds the user elsewhere', async ({ page, gateway }) => {
  const form = new RequestForm(page)
  await form.fillIn('Café du quai', LEAK)
  // The delay leaves time to reach the account page before the refusal arrives, so the failure has
  // to show there.
  await gateway.addFault({ call: CREATION, times: 1, delay: 5000, status: 400 })
  await form.submit.dblclick()
  await page.getByRole('link', { name: 'Account' }).click()
  await expect(page.getByRole('heading', { name: 'Account' })).toBeVisible()

  await page.getByRole('button', { name: 'Retry' }).click()
  // The double click has sent one call, and the retry has added none: it only leads back to the
  // form.
  expect(await gateway.callsOf(CREATION)).toHaveLength(1)
  await form.choose('Café du quai')
  await expect(form.description).toHaveValue(LEAK.description)
})

test('a failure does not call the user away from what they type elsewhere', async ({ page, gateway }) => {
  await page.setViewportSize({ width: 1280, height: 800 })
  const form = new RequestForm(page)
  await form.fillIn('Café du quai', LEAK)
  // The failure is due only after the user has opened another request and begun to write a
  // comment.
  await gateway.addFault({ call: CREATION, times: 1, delay: 15_000, status: 400 })
  await form.submit.click()

  await page.getByRole('link', { name: 'Requests' }).click()
  await page.getByText('The radiator by the window').click()
  await page.getByRole('button', { name: 'Update Us' }).click()
  const comment = page.getByRole('textbox')
  await comment.fill('It drips now')
  await expect(page.getByText('Service request failed to create')).toBeVisible()
  // The failure is announced, but the user stays on the page and the comment stays as typed. The
  // draft waits until they open the form themselves.
  await expect(comment).toHaveValue('It drips now')

  await page.getByRole('link', { name: 'Requests' }).click()
  await page.getByRole('button', { name: 'Request service' }).click()
  await form.choose('Café du quai')
  await expect(form.description).toHaveValue(LEAK.description)
})

test('a phone number that the user removes is removed from the account, and not filled in again', async ({
  page,
  gateway,
}) => {
  const form = new RequestForm(page)
  await form.open()
  await form.choose('Café du quai')
  // The number from the account must be there before it is removed, or an empty field would prove
  // nothing.
  await expect(form.phone).toHaveValue('+33 6 12 34 56 78')
  await form.phone.fill('')
  await form.describe(LEAK)
  await form.next.click()
  await expect(form.row('Phone number')).toBeHidden()
  // Without the tick, the preferred location stays out of the update, which is why the update is
  // expected to hold nothing but the phone number.
  await page.getByRole('checkbox').uncheck()
  await form.submit.click()
  await expect(page.getByRole('heading', { name: 'Thank You' })).toBeVisible()
  // An empty string removes the number from the account. A number that was never known is left out
  // of the update instead, as the next test shows.
  expect(await readAccountUpdate(gateway)).toEqual({ mobile: '' })
})

test('a phone number that nobody has told is not sent', async ({ page, gateway }) => {
  // Only the answer to the reading call is changed, and in it only the number. Updates pass
  // through, so that the gateway can record them.
  await page.route(`**${ACCOUNT}*`, async route => {
    if (route.request().method() !== 'GET') return route.fallback()
    const response = await route.fetch()
    return route.fulfill({ response, json: { ...((await response.json()) as object), mobile: null } })
  })
  const form = new RequestForm(page)
  await form.fillIn('Café du quai', LEAK)
  await form.submit.click()
  await expect(page.getByRole('heading', { name: 'Thank You' })).toBeVisible()
  expect(await readAccountUpdate(gateway)).not.toHaveProperty('mobile')
  // A route handler may still be running when the page closes. Its error would otherwise fail a
  // test whose checks have all passed.
  await page.unrouteAll({ behavior: 'ignoreErrors' })
})

test('a request on its way leaves who signs in next alone', async ({ page, gateway }) => {
  const form = new RequestForm(page)
  await form.fillIn('Café du quai', LEAK)
  // The delay keeps the call open while one user logs out and the next one signs in.
  await gateway.addFault({ call: CREATION, delay: 20_000 })
  await form.submit.click()
  await page.getByRole('link', { name: 'Account' }).click()
  await page.getByRole('button', { name: 'Log out' }).click()
  await expect(page.getByRole('heading', { name: 'Welcome to Kestra' })).toBeVisible()

  await new LoginPage(page).signIn(PEOPLE.helpdesk.email)
  await expect(page.getByText('Priya')).toBeVisible()
  await expect(page).toHaveURL('/home')
  const updates = await gateway.callsOf(`POST ${ACCOUNT}`)
  // Other updates of the account may happen at sign-in, so only those that mention a phone number
  // count: the number from the open form must not end up with the next user.
  expect(updates.filter(({ body }) => body.includes('mobile'))).toEqual([])
})

test('a step back from the thanks shows what was sent, and sends it no second time', async ({
  page,
  gateway,
}) => {
  const form = new RequestForm(page)
  await form.fillIn('Café du quai', LEAK)
  await form.submit.click()
  await expect(page.getByRole('heading', { name: 'Thank You' })).toBeVisible()
  await page.goBack()
  await expect(form.row('Title')).toContainText(LEAK.title)
  // The summary can still be read after the request was sent, but offers "Ok" in place of the
  // submit button.
  await expect(form.submit).toBeHidden()
  await page.getByRole('button', { name: 'Ok' }).click()
  await expect(page).toHaveURL('/service_request')
  expect(await gateway.callsOf(CREATION)).toHaveLength(1)
})
