/*
 * Checks how the client starts: online, offline, in browsers that lack something it needs, and
 * after an update has taken files away. Service workers are on by default here, and tests that go
 * offline first wait until one controls the page. Groups that fake missing files block the worker,
 * because a request that it answers itself might not reach a page route. Many tests count the
 * loads of the document, to prove that the client reloads when it must and then stops. Listeners
 * and response waits are set up before the step that sets them off.
 */
import type { Page } from '@playwright/test'
import { PEOPLE } from '../gateway/data/accounts'
import { OBSERVATORY, SITES } from '../gateway/data/sites'
import { LoginPage } from './support/loginPage'
import { LightRequestForm } from './support/lightRequestForm'
import { expect, test } from './support/test'

test.use({ serviceWorkers: 'allow' })

const greeting = /^Good (morning|afternoon|evening)/

test('the brand shows before any script or style sheet has arrived', async ({ page }) => {
  // A handler that neither answers nor continues leaves the request open for ever, so no script or
  // style sheet arrives.
  await page.route('**/*.{js,css}', () => undefined)
  // The load event would never come with those requests open, so the test goes on as soon as the
  // document starts to arrive.
  await page.goto('/', { waitUntil: 'commit' })
  await page.waitForFunction(() => performance.getEntriesByName('first-contentful-paint').length > 0)
  // The client has put nothing into its root, so what was painted came from the HTML itself.
  await expect(page.locator('#root')).toBeEmpty()
})

test.describe('a browser that is too old', () => {
  for (const [userAgent, message] of [
    ['Mozilla/5.0 (Windows NT 10.0; Trident/7.0)', 'For your security, Internet Explorer is not supported.'],
    ['Mozilla/5.0 (Maemo)', 'Your browser is not supported.'],
  ] as const) {
    test(`is told: ${message}`, async ({ browser, baseURL }) => {
      // A page made from the browser gets a context of its own, which is how the user agent can
      // differ. The test has to close it itself.
      const page = await browser.newPage({ baseURL, userAgent })
      await page.route('**/assets/*.js', route => route.abort())
      // The text is a syntax error in any browser. It puts a current browser in the place of an
      // old one that can't parse the file.
      await page.route('**/asyncFunctions.js', route => route.fulfill({ body: 'what is this' }))
      await page.goto('/')
      await expect(page.getByText(message)).toBeVisible()
      await expect(page.getByRole('link', { name: 'Download Mozilla Firefox' })).toBeVisible()
      await page.close()
    })
  }
})

test.describe('a browser whose local database can’t be used is told so', () => {
  // Each function is turned into text and run in the page before the client's scripts, so it can't
  // use variables from this file.
  const obstacles = {
    'it is refused': () => {
      indexedDB.open = () => {
        throw new Error('denied')
      }
    },
    'nothing may be stored at all': () => {
      for (const name of ['indexedDB', 'localStorage', 'sessionStorage'])
        Object.defineProperty(window, name, {
          configurable: true,
          // A getter that throws fails on the mere mention of the storage, as browsers do when
          // storage is blocked. Even a check whether it exists must be guarded.
          get() {
            throw new DOMException('denied', 'SecurityError')
          },
        })
    },
  }
  for (const [obstacle, obstruct] of Object.entries(obstacles))
    test(obstacle, async ({ page }) => {
      await page.addInitScript(obstruct)
      await page.goto('/')
      await expect(page.getByText('without IndexDb support')).toBeVisible()
    })
})

test('the client starts without a local database that never answers, and lets the next user in', async ({
  page,
}) => {
  await page.addInitScript(() => {
    // A bare event target never fires success or error. The client can only get on by no longer
    // waiting for it.
    indexedDB.open = () => new EventTarget() as IDBOpenDBRequest
  })
  await page.goto('/')
  await expect(page.getByText(greeting)).toBeVisible()
  await expect(page.getByText('Emma')).toBeVisible()
  // Ends the session without the client's help. The init script stays in force, so the next user
  // signs in with the same silent database.
  await page.evaluate(() => localStorage.clear())
  await new LoginPage(page).signIn(PEOPLE.helpdesk.email)
  await expect(page.getByText('Priya')).toBeVisible()
})

test('the client opens offline as the last visit left it: the user, their language and their site’s colours', async ({
  page,
  context,
}) => {
  // Reads the colour that was set on the root element by script. It is empty until the site's
  // theme has been applied, hence the poll below.
  const readColour = () =>
    page.evaluate(() => document.documentElement.style.getPropertyValue('--color-primary'))
  await page.goto('/')
  await expect(page.getByText('Emma')).toBeVisible()
  // Until a worker controls the page, nothing could answer a load without a network. Going offline
  // earlier would end in the browser's error page.
  await page.waitForFunction(() => navigator.serviceWorker.controller)
  await expect.poll(readColour).not.toBe('')
  const colour = await readColour()

  await context.setOffline(true)
  await page.goto('/home')
  await expect(page).toHaveTitle('Home - Kestra')
  await expect(page.getByText(greeting)).toBeVisible()
  await expect(page.getByText('Emma')).toBeVisible()
  expect(await readColour()).toBe(colour)
  const logo = page.waitForResponse(/favicon/)
  await page.getByRole('button', { name: 'Open navigation' }).click()
  // There is no network by now, so a good answer can only come from what the device has kept.
  expect((await logo).ok()).toBe(true)
  await page.goto('/account')
  await expect(page.getByText('English (United Kingdom)')).toBeVisible()
})

test('a module that is first opened offline speaks the user’s language too', async ({ page, context }) => {
  // Opening a cache that doesn't exist creates an empty one, so the question is harmless before
  // any texts are kept and simply gives false.
  const hasKeptTexts = () =>
    page.evaluate(async () => {
      const kept = await (await caches.open('texts')).keys()
      return kept.some(({ url }) => url.includes('fr-FR/Sites'))
    })
  await page.goto('/account/language')
  await page.waitForFunction(() => navigator.serviceWorker.controller)
  await page.getByRole('combobox', { name: 'My language' }).click()
  await page.getByRole('option', { name: 'Français' }).click()
  await page.getByRole('button', { name: 'Apply' }).click()
  // The texts of the sites module are kept in the background, although that module has not been
  // opened here. Going offline before that would leave it without French.
  await expect.poll(hasKeptTexts).toBe(true)

  await context.setOffline(true)
  await page.goto('/sites')
  await expect(page.getByRole('button', { name: 'Sélectionner un site avec un code' })).toBeVisible()
})

test.describe('a user of an identity gateway', () => {
  test.use({ signedInAs: null })

  test('is still known as one when they come back after the token has run out', async ({ page }) => {
    const publicSite = SITES.find(site => site.siteAccessRestrictionLevelId === 1)!
    await new LoginPage(page).signInAtIdentityGateway(PEOPLE.singleSignOn.email)
    await expect(page.getByText('Oscar')).toBeVisible()
    // The token has ended whenever a page loads from here on, so the client has to know the kind
    // of user without relying on a valid token.
    await page.addInitScript(() => localStorage.setItem('accessTokenValidTill', '1'))
    await page.goto('/sites')
    await expect(page.getByRole('group', { name: OBSERVATORY.name })).toBeVisible()
    // The missing public site is the sign that the user still counts as one from an identity
    // gateway.
    await expect(page.getByRole('group', { name: publicSite.name })).toBeHidden()
  })
})

test('the offline copy of the client stands in for no other page or file of its host', async ({ page }) => {
  await page.goto('/')
  await page.waitForFunction(() => navigator.serviceWorker.controller)
  const keptTexts = await page.evaluate(async () => {
    // Asks for a script that the host doesn't have. Whatever comes back must not be kept as a
    // text, or it would be served again later.
    await fetch('/texts/removed-by-an-update.js')
    return (await (await caches.open('texts')).keys()).map(({ url }) => url)
  })
  expect(keptTexts.filter(url => url.includes('removed'))).toEqual([])
  // These are opened as pages, the kind of request for which a worker could wrongly hand out the
  // client's own HTML. The content type and the title tell the two apart.
  for (const [path, type] of [
    ['/gateway/sign-on', 'text/html'],
    ['/assets/widgets/hero-good-morning.jpg', 'image/jpeg'],
  ] as const) {
    const answer = await page.goto(path)
    expect(answer?.headers()['content-type']).toContain(type)
    await expect(page).not.toHaveTitle(/Kestra/)
  }
})

test('a new version removes the caches of older ones', async ({ page }) => {
  // Creates a foreign cache before the client starts. "void" drops the promise, as nothing has to
  // wait for it.
  await page.addInitScript(() => void caches.open('left-by-an-older-build'))
  await page.goto('/')
  await page.waitForFunction(() => navigator.serviceWorker.controller)
  const getNames = () => page.evaluate(() => caches.keys())
  await expect.poll(getNames).not.toContain('left-by-an-older-build')
  // The worker's own cache must still be there, since deleting all of them would satisfy the check
  // above as well.
  expect(await getNames()).toContainEqual(expect.stringContaining('precache'))
})

test('a question that is never answered keeps nobody out', async ({ page, gateway }) => {
  await page.goto('/')
  await expect(page.getByText(greeting)).toBeVisible()
  // The first visit went through normally. The second must open its page while the context is
  // still on its way.
  await gateway.addFault({ call: 'GET /v1/user/context', delay: 60_000 })
  await page.goto('/')
  await expect(page).toHaveTitle('Home - Kestra')
})

test('a question that hangs is dropped when the user asks again', async ({ page, gateway }) => {
  // Only the first question hangs. If "Retry" waited for that one instead of asking anew, the name
  // would take 90 seconds to show.
  await gateway.addFault({ call: 'GET /v1/user/context', delay: 90_000, times: 1 })
  // From "/", the client would redirect to the home page and retry by itself.
  await page.goto('/home')
  await page.getByRole('button', { name: 'Retry' }).click()
  await expect(page.getByText('Emma')).toBeVisible()
})

test('a page whose files an update has removed starts anew, once', async ({ page }) => {
  let visits = 0
  page.on('domcontentloaded', () => visits++)
  await page.route('**/assets/NotificationsList-*.js', route =>
    visits > 1 ? route.continue() : route.fulfill({ status: 404 }),
  )
  await page.goto('/')
  await page.getByRole('link', { name: 'notifications' }).click()
  await expect(page).toHaveTitle(/^Notifications/)
  expect(visits).toBe(2)
})

/**
 * Raises the event with which Vite reports a module that failed to load. The message is handed
 * over as an argument, because the function runs in the page and can't see this file's variables.
 */
const fail = (page: Page, message: string) =>
  page.evaluate(text => {
    window.dispatchEvent(Object.assign(new Event('vite:preloadError'), { payload: new Error(text) }))
  }, message)

test('a page whose files an update has removed from the device starts anew offline too', async ({
  page,
  context,
}) => {
  await page.goto('/home')
  await expect(page.getByText(greeting)).toBeVisible()
  await page.waitForFunction(() => navigator.serviceWorker.controller)
  await context.setOffline(true)
  await page.evaluate(() => {
    // Makes the open page look as if it came from another build, whose main script neither the
    // device nor the network can supply.
    document.querySelector('script[type=module]')!.setAttribute('src', '/assets/index-before.js')
  })
  const reload = page.waitForEvent('domcontentloaded')
  await fail(page, 'Failed to fetch dynamically imported module: /assets/Before.js')
  await reload
  await expect(page.getByText(greeting)).toBeVisible()
})

test.describe('a file that did not come, as other browsers tell it,', () => {
  test.use({ serviceWorkers: 'block' })

  test('has the page start anew when the server has a web page in place of its script', async ({ page }) => {
    await page.goto('/')
    await expect(page.getByText(greeting)).toBeVisible()
    const reload = page.waitForEvent('domcontentloaded')
    // Only HEAD requests get the web page, so the client's check finds its script replaced while
    // the reload itself still loads the real one.
    await page.route('**/assets/index-*.js', route =>
      route.request().method() === 'HEAD' ? route.fulfill({ contentType: 'text/html' }) : route.continue(),
    )
    // This wording names no file, so the client can't tell from it which one to look for.
    await fail(page, 'Importing a module script failed.')
    await reload
  })

  test('has the page start anew when it fails again though the server has it', async ({ page }) => {
    await page.goto('/')
    await expect(page.getByText(greeting)).toBeVisible()
    // Counting starts after the first load, so 0 means no reload and 1 means one.
    let visits = 0
    page.on('domcontentloaded', () => visits++)
    // Names a file that the host does have, so the client's check finds it in place and the first
    // failure alone is no reason to reload.
    const message = `error loading dynamically imported module: ${new URL('/browserCheck.js', page.url()).href}`
    const answer = page.waitForResponse('**/browserCheck.js')
    await fail(page, message)
    await answer
    await expect(page.getByText(greeting)).toBeVisible()
    expect(visits).toBe(0)
    // The same message again shows that the file can't be loaded although it is there. Now a
    // reload is the only remedy left.
    await fail(page, message)
    await expect.poll(() => visits).toBe(1)
  })
})

test.describe('files that are missing for good', () => {
  test.use({ serviceWorkers: 'block' })

  test('cost one reload, and English stands in for the texts of a language', async ({ page }) => {
    let visits = 0
    page.on('domcontentloaded', () => visits++)
    // The 404 stays for good, so a client that reloaded at each failure would never stop. The
    // count of 2 at the end allows for the visit and one reload.
    await page.route('**/texts/*/en-GB/*', route => route.fulfill({ status: 404 }))
    await page.goto('/')
    await expect(page.getByText(greeting)).toBeVisible()
    await page.getByRole('link', { name: 'Account' }).click()
    await expect(page.getByRole('heading', { name: 'Account' })).toBeVisible()
    expect(visits).toBe(2)
  })

  test('leave the phone menu closed, and a later press opens it', async ({ page }) => {
    let visits = 0
    let isMissing = true
    page.on('domcontentloaded', () => visits++)
    await page.route('**/assets/SideBarOverlay-*.js', route =>
      isMissing ? route.fulfill({ status: 404 }) : route.continue(),
    )
    await page.goto('/')
    // The reload comes without a press, so the client fetches the menu's file by itself. Waiting
    // for it keeps the reload from swallowing the click.
    await expect.poll(() => visits).toBe(2)
    const menu = page.getByRole('button', { name: 'Open navigation' })
    await menu.click()
    await expect(menu).toHaveAttribute('aria-expanded', 'false')
    // From now on the route lets the file through. The second press must ask for it again and not
    // stay with the earlier failure.
    isMissing = false
    await menu.click()
    await expect(page.getByRole('dialog')).toBeVisible()
  })
})

test('only the texts of the user’s language are fetched', async ({ page }) => {
  const languages = new Set<string>()
  page.on('request', request => {
    // Takes the language from the folder below the first one: "/texts/abc/en-GB/" gives "en-GB".
    // The set merges repeats, so one foreign file is enough to fail the test.
    const language = /\/texts\/\w+\/(\w+-\w+)\//.exec(request.url())?.[1]
    if (language) languages.add(language)
  })
  await page.goto('/')
  await expect(page.getByText(greeting)).toBeVisible()
  expect([...languages].toSorted()).toEqual(['en-GB'])
})

test('the gateway is asked once, while the client is still on its way', async ({ page, gateway }) => {
  const questions = [
    'GET /v1/user/theme',
    'GET /v1/legaldocuments',
    'GET /v1/legaldocuments/acknowledgements',
    'GET /v1/sites/*/available-services',
  ]
  const countCalls = () =>
    Promise.all(questions.map(async question => (await gateway.callsOf(question)).length))
  await page.route('**/assets/client-*.js', async route => {
    // Holds back the client's main part until each question has been asked exactly once. If the
    // questions waited for that part, this poll would run out and the test would fail.
    await expect.poll(countCalls).toEqual([1, 1, 1, 1])
    await route.continue()
  })
  await page.goto('/')
  await expect(page.getByRole('heading', { name: 'Service request', exact: true })).toBeVisible()
  // The client has now started and shown its services. The counts still being 1 means that it used
  // the early answers and did not ask again.
  expect(await countCalls()).toEqual([1, 1, 1, 1])
})

test('the services come in the user’s language also where their account has another one', async ({
  page,
  gateway,
}) => {
  // The change of language can't be saved to the account, so the account and the device now
  // disagree.
  await gateway.addFault({ call: 'POST /v1/user/context', status: 503 })
  await page.goto('/account/language')
  await page.getByRole('combobox', { name: 'My language' }).click()
  await page.getByRole('option', { name: 'Français' }).click()
  await page.getByRole('button', { name: 'Apply' }).click()
  await expect(page.locator('html')).toHaveAttribute('lang', 'fr')

  await page.goto('/home')
  await expect(page.getByText(/^Bon/)).toBeVisible()
  const calls = await gateway.callsOf('GET /v1/sites/*/available-services')
  // Looks at the last call, made after the choice. Earlier ones may still carry the former
  // language.
  expect(calls.at(-1)?.headers['accept-language']).toBe('fr-FR')
})

test('the client keeps to the content policy that its host sends', async ({ page }) => {
  const breaches: string[] = []
  // Browsers report a breach of the policy on the console and otherwise carry on, so a page can
  // look right and still break it.
  page.on('console', message => {
    if (message.text().includes('Content Security Policy')) breaches.push(message.text())
  })
  const answer = await page.goto('/')
  // The text stops after "unsafe" so that it covers both the inline and the eval permission when
  // one follows 'self'.
  expect(answer?.headers()['content-security-policy']).not.toContain("script-src 'self' 'unsafe")
  await expect(page.getByText(greeting)).toBeVisible()
  for (const path of ['/sites', '/content', '/events', '/account']) {
    await page.goto(path)
    await expect(page.getByRole('heading').first()).toBeVisible()
  }
  expect(breaches).toEqual([])
})

test('a visit that begins with an ended token still learns its region', async ({ page }) => {
  await page.goto('/home')
  await expect(page.getByText(greeting)).toBeVisible()
  const getRegion = () => page.evaluate(() => localStorage.getItem('currentRegionCode'))
  // Written once by hand and not by an init script, so the values that the client stores after the
  // reload are not overwritten again.
  await page.evaluate(() => {
    for (const name of ['lastLanguageCode', 'currentRegionCode']) localStorage.removeItem(name)
    localStorage.setItem('accessToken', 'ended')
    localStorage.setItem('accessTokenValidTill', '1')
  })
  await page.reload()
  // The region was removed above, so it can only come back once the client has replaced the ended
  // token and asked for the user.
  await expect.poll(getRegion).toBe('EU')
})

test.describe('a form whose next page an update has removed', () => {
  test.use({ signedInAs: 'helpdesk', serviceWorkers: 'block' })

  test('goes on there after "Retry", though the notice about it can’t load either', async ({
    page,
    gateway,
  }) => {
    // Three stages for the files of the summary page and the notice: at first requests break off
    // as without a network, then the server answers 404, and after the reload it delivers them.
    let server: 'hidden' | 'updated' | 'reloaded' = 'hidden'
    await page.route(/assets\/(Summary|toastLibrary)-.*\.js/, route => {
      if (server === 'reloaded') return route.continue()
      return server === 'updated' ? route.fulfill({ status: 404 }) : route.abort()
    })
    const form = new LightRequestForm(page, gateway)
    await form.open()
    await form.fillIn()
    server = 'updated'
    // The client asks with HEAD whether the server still has the file. Waiting for that answer
    // makes sure that the failure has been judged before "Retry" is pressed.
    const check = page.waitForResponse(answer => answer.request().method() === 'HEAD')
    await form.next.click()
    await check
    // The reload is the moment when the files come back. once() suffices, because the stage
    // doesn't change again.
    page.once('domcontentloaded', () => (server = 'reloaded'))
    await page.getByRole('button', { name: 'Retry' }).click()
    // The lamp's description was typed before the reload, so the form must have been kept across
    // it and opened at its next page.
    await expect(page.getByRole('link', { name: 'Summary A broken lamp' })).toBeVisible()
  })
})
