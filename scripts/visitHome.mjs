import { gzipSync } from 'node:zlib'

const EMPLOYEE = 'emma.laurent@example.com'

async function signIn(context) {
  const answer = await context.request.post('/gateway/sign-in', { data: { email: EMPLOYEE } })
  const { access_token, refresh_token, expires_in } = await answer.json()
  const stored = {
    accessToken: access_token,
    refreshToken: refresh_token,
    accessTokenValidTill: String(Date.now() + expires_in * 1000),
    currentGeoCode: 'FR',
    currentRegionCode: 'EU',
  }
  await context.addInitScript(entries => Object.assign(localStorage, entries), stored)
}

/** What loads later than this after the first heading has waited for the first screen to be there. */
const PART_OF_FIRST_SCREEN = 900

/** Has the page itself note when its first heading comes, since a busy machine tells of it late. */
function noteFirstHeading() {
  const observer = new MutationObserver(() => {
    if (!document.querySelector('#root h1')) return
    window.usefulAfter = performance.now()
    observer.disconnect()
  })
  observer.observe(document, { childList: true, subtree: true })
}

/** Opens the home page as a signed-in user's first visit; every measure reads from it or goes on from there. */
export async function visitHome(browser, address) {
  const context = await browser.newContext({
    baseURL: address,
    viewport: { width: 390, height: 844 },
    serviceWorkers: 'block',
  })
  await signIn(context)
  const page = await context.newPage()
  const devTools = await context.newCDPSession(page)
  await devTools.send('Emulation.setCPUThrottlingRate', { rate: 4 })

  const codeFiles = []
  page.on('response', response => {
    if (['script', 'stylesheet'].includes(response.request().resourceType())) codeFiles.push(response)
  })
  await page.addInitScript(noteFirstHeading)
  await page.goto('/')
  await page.getByRole('heading', { level: 2 }).first().waitFor()

  const { usefulAfter, timeOrigin } = await page.evaluate(() => ({
    usefulAfter: window.usefulAfter,
    timeOrigin: performance.timeOrigin,
  }))
  const end = timeOrigin + usefulAfter + PART_OF_FIRST_SCREEN
  const firstFiles = codeFiles.filter(file => file.request().timing().startTime < end)
  const codeSizes = await Promise.all(firstFiles.map(async file => gzipSync(await file.body()).length))
  return { page, devTools, usefulAfter, codeSizes }
}
