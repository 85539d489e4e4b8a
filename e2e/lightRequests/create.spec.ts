/*
 * Drives the form for a light service request from its first field to the body that reaches the
 * gateway. Each test wraps its page in a LightRequestForm, opens it and goes on from the form to
 * the summary as far as it needs. Where it matters what was sent, readSent gives the bodies of the
 * creation calls for comparison. Faults and clocks change how the gateway answers or what time the
 * app sees, so they are put in place before the step they are meant for.
 */
import { COLLEAGUES } from '../../gateway/data/colleagues'
import { findServices } from '../../gateway/data/services'
import { MILL_YARD } from '../../gateway/data/sites'
import { attachPhoto } from '../support/attachPhoto'
import { LightRequestForm } from '../support/lightRequestForm'
import { expect, test } from '../support/test'

const CREATION = 'POST /v1/servicerequestslight'
/**
 * Has to agree with what form.fillIn types: the first test expects these values in the sent body,
 * line break included, and others look for the title after coming back to the form.
 */
const DETAILS = {
  title: 'A broken lamp',
  phoneNumber: '+441234567',
  description: 'Above the stairs.\nIt is dark there.',
}

test.use({ signedInAs: 'helpdesk' })

test('a request for a colleague, with a file, is sent once, listed and found in its details', async ({
  page,
  gateway,
}) => {
  const form = new LightRequestForm(page, gateway)
  await form.open()
  await form.fillIn()
  await page.getByRole('combobox', { name: 'Request category' }).click()
  await page.getByRole('option', { name: 'Hard services' }).click()
  // Typed in full and taken with Enter. The field then holds a text that begins with the name, so
  // the pattern below leaves its end open.
  await form.person.fill('Léa Marchand')
  await form.person.press('Enter')
  await expect(form.person).toHaveValue(/^Léa Marchand/)
  await form.room.fill('Stairs')
  await attachPhoto(page, 'lamp.png')
  await form.next.click()

  await expect(form.row('Location')).toContainText('Mill Yard / Stairs')
  await expect(form.row('affected')).toContainText('Léa Marchand')
  // Two quick clicks must make one request: the comparison below expects a list with a single
  // body, and a second one would fail it.
  await form.submit.dblclick()
  await expect(page.getByText('Your request has been created')).toBeVisible()
  expect(await form.readSent()).toEqual([
    {
      ...DETAILS,
      category: 'Hard services',
      buildingText: '',
      roomText: 'Stairs',
      attachments: [{ fileName: 'lamp.png', content: 'data:image/png;base64,bGFtcC5wbmc=' }],
      siteId: MILL_YARD.id,
      raisedForId: COLLEAGUES.find(({ lastName }) => lastName === 'Marchand')!.contactId,
      applicationName: 'Kestra',
      serviceHelpdeskEmail: 'helpdesk@example.com',
      siteLanguageIsoCode: 'en',
    },
  ])

  await page.getByText(/SRL-\d+ - A broken lamp/).click()
  await expect(form.row('affected')).toContainText('Léa Marchand')
  await expect(page.getByRole('button', { name: 'lamp.png', exact: true })).toBeVisible()
})

test('what is missing or wrong is told, and only a complete form leads on', async ({ page, gateway }) => {
  const form = new LightRequestForm(page, gateway)
  await form.open()
  // Blanks count as nothing, so Summary is among the fields reported as missing below.
  await form.title.fill('   ')
  // `force` presses the button without waiting for it to be enabled, which an incomplete form
  // might not allow.
  await form.next.click({ force: true })
  for (const name of ['Summary', 'Phone number', 'Description'])
    await expect(page.getByText(`${name} is required`)).toBeVisible()

  for (const number of ['12345', '01234 56789', '01234-56789']) {
    await form.phone.fill(number)
    await expect(page.getByText('Phone number is not valid')).toBeVisible()
  }
  // Replaces the blank title and the last refused number, so that the form is complete.
  await form.fillIn()
  // Enter in a field leads on just as Next does; nothing else is pressed before the summary
  // appears.
  await form.title.press('Enter')
  await expect(form.submit).toBeVisible()
})

test('a correction after minutes finds every entry, the person affected included', async ({
  page,
  gateway,
}) => {
  const form = new LightRequestForm(page, gateway)
  // Goes before form.open, since an init script runs ahead of the page's own scripts and the value
  // is then in storage when the app starts.
  await page.addInitScript(() => localStorage.setItem('accessTokenValidTill', '9999999999999'))
  // Installed before the page loads, so that the app takes its time and timers from this clock and
  // fastForward can move them.
  await page.clock.install()
  await form.open()
  await form.fillIn()
  await form.choosePerson('lea', 'Léa Marchand')
  await form.next.click()
  await expect(form.submit).toBeVisible()
  // Ten minutes pass at once, far more than the two after which a new visit finds an empty form.
  // The page that stayed open must still have its entries.
  await page.clock.fastForward('10:00')

  await form.row('Description').getByRole('link').click()
  await expect(form.title).toHaveValue(DETAILS.title)
  await expect(form.person).toHaveValue(/Léa Marchand/)
  await form.title.fill('Two broken lamps')
  await page.getByRole('button', { name: 'Return to the previous page' }).click()
  await expect(form.row('Two broken lamps')).toBeVisible()
})

for (const [how, fault] of [
  ['fails on the server', { status: 500 }],
  ['is cut off', { drop: true }],
] as const) {
  test(`a request that ${how} can be sent again as it was`, async ({ page, gateway }) => {
    // With `times: 1` the fault is used up by the first attempt, so the second one gets through.
    await gateway.addFault({ call: CREATION, times: 1, ...fault })
    const form = new LightRequestForm(page, gateway)
    await form.open()
    await form.fillIn()
    await form.choosePerson('lea', 'Léa Marchand')
    await form.next.click()
    await form.submit.click()
    // Leads back to the form, not straight to another attempt: Next and Submit have to be pressed
    // again.
    await page.getByRole('button', { name: 'Try again' }).click()
    await expect(form.title).toHaveValue(DETAILS.title)
    await form.next.click()
    await form.submit.click()
    await expect(page.getByText('Your request has been created')).toBeVisible()
    // The failed attempt has to be in this list too, as the whole of the second body is compared
    // with it.
    const [first, second] = await form.readSent()
    expect(second).toEqual(first)
  })
}

test('a new visit goes on with the form for two minutes, and then sends nothing empty', async ({
  page,
  context,
  gateway,
}) => {
  const form = new LightRequestForm(page, gateway)
  await form.open()
  await form.fillIn()
  await form.choosePerson('lea', 'Léa Marchand')
  await form.next.click()
  await expect(form.row('affected')).toContainText('Léa Marchand')

  // A page of the same context shares local storage with the first one, but not its session
  // storage. What the form holds must therefore be kept where another tab can find it.
  const soon = await context.newPage()
  await soon.goto(page.url())
  const sameForm = new LightRequestForm(soon, gateway)
  await expect(sameForm.row('affected')).toContainText('Léa Marchand')
  await expect(sameForm.row('Description')).toContainText('It is dark there.')

  const late = await context.newPage()
  // 130,000 ms put the clock 2 minutes 10 seconds ahead, ten seconds past the limit. It is set
  // before the visit, so that the app already starts at the later time.
  await late.clock.install({ time: Date.now() + 130_000 })
  await late.goto(page.url())
  const emptyForm = new LightRequestForm(late, gateway)
  // Léa Marchand was chosen in the first tab; Priya Shah in this row shows that the choice has
  // lapsed with the rest of the form.
  await expect(emptyForm.row('affected')).toContainText('Priya Shah')
  await emptyForm.submit.click()
  await expect(late.getByText('Description is required')).toBeVisible()
  expect(await form.readSent()).toEqual([])
})

test('a request that is still on its way is there again, and is not sent twice', async ({
  page,
  gateway,
}) => {
  // Without a status the call still succeeds, only three seconds later. That leaves time to go
  // back and open the form again while the request is under way.
  await gateway.addFault({ call: CREATION, delay: 3000 })
  const form = new LightRequestForm(page, gateway)
  await form.open()
  await form.fillIn()
  await form.next.click()
  await form.submit.click()
  await page.getByRole('button', { name: 'Return to the previous page' }).click()
  await page.getByRole('button', { name: 'Return to the previous page' }).click()
  await page.getByRole('button', { name: 'Request Service' }).click()
  await expect(form.title).toHaveValue(DETAILS.title)
  await form.next.click()
  await page.getByTestId('button-action-primary').click()
  await expect(page.getByText('Your request has been created')).toBeVisible()
  // Submitting a second time must join the request under way: two bodies here would mean that it
  // was made twice.
  expect(await form.readSent()).toHaveLength(1)

  await page.getByRole('button', { name: 'Request Service' }).click()
  // Once the request has been created its entries are dropped, and the next form begins empty.
  await expect(form.title).toHaveValue('')
})

test('a request that fails after its user has left the form is there again', async ({ page, gateway }) => {
  // The delay lets the user leave the form before the failure arrives.
  await gateway.addFault({ call: CREATION, delay: 1500, status: 500 })
  const form = new LightRequestForm(page, gateway)
  await form.open()
  await form.fillIn()
  await form.next.click()
  await form.submit.click()
  await page.getByRole('button', { name: 'Return to the previous page' }).click()
  await page.getByRole('button', { name: 'Return to the previous page' }).click()
  // Waiting for this message makes sure that the request has failed before the form is opened
  // again.
  await expect(page.getByText('An error has occurred, please try again.')).toBeVisible()
  await page.getByRole('button', { name: 'Request Service' }).click()
  await expect(form.title).toHaveValue(DETAILS.title)
})

test('a site without these options asks for no category and no person, and requests are for the user', async ({
  page,
  gateway,
}) => {
  // Takes the place of the options of every service at the site. With enableCategories alone, the
  // form has neither a category nor a person to choose.
  const setupOptions = [{ name: 'enableCategories', value: 'True', code: 'enableCategories' }]
  const availableServices = findServices(MILL_YARD.id)!.map(service => ({ ...service, setupOptions }))
  await gateway.addFault({
    call: 'GET /v1/sites/*/available-services',
    status: 200,
    body: { availableServices },
  })
  const form = new LightRequestForm(page, gateway)
  await form.open()
  await form.fillIn()
  // Asked after fillIn, when the form is surely there. On a page still loading, a count of zero
  // would prove nothing.
  await expect(page.getByRole('combobox')).toHaveCount(0)
  await form.next.click()
  await form.submit.click()
  await expect(page.getByText('Your request has been created')).toBeVisible()
  // toMatchObject looks at these three fields only, but the length of the list must still match,
  // so this also expects exactly one request.
  expect(await form.readSent()).toMatchObject([
    { category: '', serviceHelpdeskEmail: '', siteLanguageIsoCode: '' },
  ])
  // Members of the helpdesk see the affected person even if the site has no such field.
  await page.getByText(/SRL-\d+ - A broken lamp/).click()
  await expect(form.row('affected')).toContainText('Priya Shah')
})

test('a search for people that fails finds nobody, and the form stays', async ({ page, gateway }) => {
  await gateway.addFault({ call: 'GET /v1/servicerequests/contacts', status: 500 })
  const form = new LightRequestForm(page, gateway)
  await form.open()
  await form.fillIn()
  // Two letters bring just the hint. The third starts the search, which the fault makes fail, and
  // the user reads the same text as for a search without matches.
  await form.person.fill('le')
  await expect(page.getByText('Type at least 3 characters to search')).toBeVisible()
  await form.person.fill('lea')
  await expect(page.getByText('No person matching requested criteria')).toBeVisible()
  await page.keyboard.press('Escape')
  await expect(form.title).toHaveValue(DETAILS.title)
})

test('a search for people shows each by their own name, whatever has been typed before', async ({
  page,
  gateway,
}) => {
  const form = new LightRequestForm(page, gateway)
  const found = page.getByRole('option')
  await form.open()
  await form.person.fill('mar')
  // A list of patterns also fixes the number of options and their order, so a row left over from
  // another search would fail.
  await expect(found).toHaveText([/^Léa Marchand/, /^Marek Dvořák/])
  await form.person.fill('mare')
  await expect(found).toHaveText([/^Marek Dvořák/])
  // Goes from two matches to one and back to two, so that a row used again for another person
  // would show if it kept the wrong name.
  await form.person.fill('mar')
  await expect(found).toHaveText([/^Léa Marchand/, /^Marek Dvořák/])
})
