import { PEOPLE } from '../../gateway/data/accounts'
import { MILL_YARD, OBSERVATORY } from '../../gateway/data/sites'
import { holdCall } from '../support/holdCall'
import { expectFilledIn, fillIn, formsWithSummary } from '../support/keptForms'
import { LoginPage } from '../support/loginPage'
import { Phone } from '../support/phone'
import { RequestForm } from '../support/requestForm'
import { expect, test } from '../support/test'

const UPDATE = 'GET /v1/appupdate'
const REGISTRATION = '/v1/push-notifications/registration'

/**
 * Made anew before each test. The helpers below read it only when they are called, which is why
 * they can be defined here, before it has a value.
 */
let phone: Phone
test.beforeEach(async ({ page }) => {
  phone = new Phone(page)
  await phone.install()
})

const tap = (data: object) => phone.send('pushNotificationActionPerformed', { notification: { data } })
/**
 * Open at the end, so more text may follow the greeting in the same element.
 */
const atHome = /^Good (morning|afternoon|evening)/

test('a version that is no longer served holds the user until they update', async ({ page }) => {
  await phone.install({ version: '0.9.0' })
  await page.goto('/home')
  await expect(page.getByRole('heading', { name: 'A new version is here' })).toBeVisible()
  await expect(page.getByRole('button', { name: 'Continue' })).toBeHidden()
  // Neither the back button nor a tapped push may lead away from the update. The check of the
  // address comes after both of them and after the press on the store button.
  await phone.send('backButton', { canGoBack: true })
  await tap({ regardingEntity: 'Survey' })
  await page.getByRole('button', { name: 'Go To Store' }).click()
  await expect(page).toHaveURL('/app_update')
  await expect
    .poll(() => phone.callsOf('Browser.open'))
    .toMatchObject([{ url: 'https://store.example.com/android/workplace' }])
})

test('an update that can wait is offered once', async ({ page, gateway }) => {
  const offer = { type: 'Soft', title: 'Something new', message: 'Have a look', storeUrl: '' }
  await gateway.addFault({ call: UPDATE, status: 200, body: offer })
  await page.goto('/notifications')
  await expect(page.getByRole('heading', { name: 'Something new' })).toBeVisible()
  await page.getByRole('button', { name: 'Continue' }).click()
  await expect(page.getByText(atHome)).toBeVisible()
  await expect(page).toHaveURL('/home')

  // A time just after the start of 1970 makes the token count as expired, so the next step has to
  // renew it. The fault with the offer is still in force, and the user must reach the account page
  // without seeing the offer again.
  await page.evaluate(() => localStorage.setItem('accessTokenValidTill', '1'))
  await page.getByRole('link', { name: 'Account' }).click()
  await expect(page.getByText('Emma Laurent')).toBeVisible()
  await expect(page).toHaveURL('/account')
})

test('a link to a menu leaves a user whose token has run out signed in', async ({ page, gateway }) => {
  await page.goto('/home')
  await expect(page.getByText(atHome)).toBeVisible()
  await page.evaluate(() => localStorage.setItem('accessTokenValidTill', '1'))
  // The new token takes a second, so the link arrives while the user has no valid one. They must
  // not be taken for somebody without an account, for whom a guest would be registered.
  await gateway.addFault({ call: 'POST /v2/oauth/token', delay: 1000 })
  await phone.send('appUrlOpen', {
    url: `https://app.example.com/module_redirect/FR/${OBSERVATORY.code}/order?menuId=7`,
  })
  await expect.poll(() => gateway.callsOf('POST /v1/sites/switch/*')).toHaveLength(1)
  expect(await gateway.callsOf('POST /v3/registrations/guestusers')).toHaveLength(0)
})

test('a link to a menu that is tapped twice opens it', async ({ page, gateway }) => {
  const url = `https://app.example.com/module_redirect/FR/${MILL_YARD.code}/menu`
  // The switch takes 1.5 seconds, and the second tap is sent after the first one's call has been
  // recorded, so both taps fall into the same switch.
  await gateway.addFault({ call: 'POST /v1/sites/switch/*', delay: 1500 })
  await page.goto('/home')
  await expect(page.getByText(atHome)).toBeVisible()
  await phone.send('appUrlOpen', { url })
  await expect.poll(() => gateway.callsOf('POST /v1/sites/switch/*')).toHaveLength(1)
  await phone.send('appUrlOpen', { url })
  await expect(page).toHaveURL('/menu')
})

test('an opened link leads to its page, the back button returns', async ({ page }) => {
  await page.goto('/home')
  await expect(page.getByText(atHome)).toBeVisible()
  // The first part of the path, /Kestra, is not part of the route and has to be dropped, while the
  // query is kept.
  await phone.send('appUrlOpen', { url: 'https://app.example.com/Kestra/account/language?from=mail' })
  await expect(page).toHaveURL('/account/language?from=mail')
  await phone.send('backButton', { canGoBack: true })
  await expect(page).toHaveURL('/home')
})

test('on the first page the back button closes what is open, goes up, and leaves the app', async ({
  page,
}) => {
  // canGoBack is false, so the browser has no earlier page to return to and the app must find the
  // next step itself. Three presses follow: the dialog closes, the account page gives way to the
  // home page, and the app is minimised.
  const pressBack = () => phone.send('backButton', { canGoBack: false })
  await page.goto('/account')
  await page.getByRole('button', { name: 'Mobile number' }).click()
  await expect(page.getByRole('dialog')).toBeVisible()
  await pressBack()
  await expect(page.getByRole('dialog')).toBeHidden()
  await expect(page).toHaveURL('/account')
  await pressBack()
  await expect(page.getByText(atHome)).toBeVisible()
  // Checked between the second and third press, so that leaving the app too early doesn't go
  // unnoticed.
  expect(await phone.callsOf('App.minimizeApp')).toHaveLength(0)
  await pressBack()
  await expect.poll(() => phone.callsOf('App.minimizeApp')).toHaveLength(1)
})

for (const link of [`share/${OBSERVATORY.code}`, `module_redirect/FR/${OBSERVATORY.code}/order`])
  test(`who leaves ${link} before it is ready stays where they are`, async ({ page, gateway }) => {
    // The delay leaves time to press back while the site is still being switched.
    await gateway.addFault({ call: 'POST /v1/sites/switch/*', delay: 1500 })
    await page.goto('/account/language')
    await expect(page.getByRole('combobox')).toBeVisible()
    await phone.send('appUrlOpen', { url: `https://app.example.com/${link}` })
    await expect.poll(() => gateway.callsOf('POST /v1/sites/switch/*')).toHaveLength(1)
    // The wait starts before the press, so the response can't slip by. The theme is loaded as a
    // consequence of the switch, so once it has come, a late jump to the link's target would have
    // had its cause.
    const followed = page.waitForResponse(/user\/theme/)
    await phone.send('backButton', { canGoBack: true })
    await followed
    await expect(page.getByRole('combobox')).toBeVisible()
    await expect(page).toHaveURL('/account/language')
  })

test('each user’s pushes reach the phone once, until they log out', async ({ page, gateway }) => {
  const device = { appId: 'kestra-app', installationId: 'phone-1' }
  const bodiesOf = async (call: string) =>
    (await gateway.callsOf(`${call} ${REGISTRATION}`)).map(({ body }) => JSON.parse(body) as object)
  // Plays the native side of a registration: waits until the app has asked for it, then hands over
  // the channel. The number of calls is a total for the whole test, so the second user needs 2 and
  // not 1. It returns the body that the server is expected to get.
  const register = async (times: number, pushChannel: string) => {
    await expect.poll(() => phone.callsOf('PushNotifications.register')).toHaveLength(times)
    await phone.send('registration', { value: pushChannel })
    return { ...device, platform: 'android', pushChannel }
  }
  await page.goto('/account')
  const first = await register(1, 'channel-1')
  await expect.poll(() => bodiesOf('POST')).toEqual([first])

  await page.getByRole('button', { name: 'Log out' }).click()
  await expect(page).toHaveURL('/access/login')
  // This is not polled: the phone must already be unregistered when the login page appears. The
  // body names the device alone, without a platform or channel.
  expect(await bodiesOf('DELETE')).toEqual([device])
  await new LoginPage(page).signIn(PEOPLE.helpdesk.email)
  const second = await register(2, 'channel-2')
  await expect.poll(() => bodiesOf('POST')).toEqual([first, second])
})

test.describe('a tap on a push', () => {
  // A target needs a known kind and an id; if either is missing, the user stays on the account
  // page. The id a/b is encoded as a%2Fb, so that its slash doesn't split the path.
  const targets: [data: object, path: string][] = [
    [{ regardingEntity: 'stay', objectId: '42' }, '/accomodation/42/details'],
    [{ regardingEntity: 'Article', objectId: 'a/b' }, '/content/a%2Fb/details'],
    [{ regardingEntity: 'stay' }, '/account'],
    [{ regardingEntity: 'Unknown', objectId: '42' }, '/account'],
  ]
  for (const [data, path] of targets)
    test(`with ${JSON.stringify(data)} ends at ${path}`, async ({ page }) => {
      // The paths are recorded because the app may move on from a target, for instance to another
      // page when there is nothing to show.
      const visited: string[] = []
      page.on('framenavigated', frame => visited.push(new URL(frame.url()).pathname))
      await page.goto('/account')
      await expect(page).toHaveTitle(/^Account/)
      // The registration shows that the app has started its work with pushes, so the tap isn't
      // sent too early.
      await expect.poll(() => phone.callsOf('PushNotifications.register')).toHaveLength(1)
      await tap(data)
      await expect.poll(() => visited).toContain(path)
      if (path === '/account') await expect(page).toHaveURL(path)
    })
})

/**
 * The calls are wrapped in functions because the phone doesn't exist yet when this list is built;
 * beforeEach makes it later.
 */
const callsAway: [what: string, call: () => Promise<unknown>][] = [
  ['a push', () => tap({ regardingEntity: 'Survey' })],
  ['a link', () => phone.send('appUrlOpen', { url: 'https://app.example.com/surveys' })],
]
for (const [what, callAway] of callsAway)
  test(`${what} that is tapped leaves a half-written request for the way back, but not one that arrives`, async ({
    page,
  }) => {
    const [request] = formsWithSummary
    await fillIn(page, request!)
    // The user is taken away in the middle of the form, and going back must bring what they had
    // written.
    await callAway()
    await expect(page).toHaveURL('/surveys')
    await page.goBack()
    await expectFilledIn(page, request!)

    // The sending is held up, so the user is called away before its answer is there. Once it has
    // arrived, the request is done, and the form for the same place must open with an empty title.
    const letArrive = await holdCall(page, '/v1/servicerequests')
    await page.getByRole('button', { name: 'Next' }).click()
    await page.getByRole('button', { name: 'Submit' }).click()
    await callAway()
    await letArrive()
    const form = new RequestForm(page)
    await form.open()
    await form.choose('Café du quai')
    await expect(form.title).toHaveValue('')
  })

test('a push that comes while the app is open is shown, in place of one of the same title', async ({
  page,
}) => {
  await page.goto('/home')
  // The push is sent after the app has registered, which shows that it has begun to deal with
  // pushes.
  await expect.poll(() => phone.callsOf('PushNotifications.register')).toHaveLength(1)
  await phone.send('pushNotificationReceived', {
    data: { title: 'Menu', body: 'New', regardingEntity: 'Survey' },
  })
  await expect.poll(() => phone.callsOf('LocalNotifications.schedule')).toHaveLength(1)
  const [shown] = await phone.callsOf('LocalNotifications.schedule')
  // The title and text become a local notification, and the rest of the data travels in extra,
  // where a later tap can find its target. Further fields are allowed, since the comparison covers
  // just those named here.
  expect(shown).toMatchObject({
    notifications: [{ title: 'Menu', body: 'New', extra: { regardingEntity: 'Survey' } }],
  })
})
