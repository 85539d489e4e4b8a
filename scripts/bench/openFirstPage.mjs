const EMPLOYEE = 'emma.laurent@example.com'

/** The elements whose presence shows that a first page can be used. */
export const USEFUL = { home: '#root h1', login: '#root input:not([type=hidden])' }

const SLOW_MOBILE = {
  offline: false,
  latency: 562,
  downloadThroughput: 1_500_000 / 8,
  uploadThroughput: 750_000 / 8,
}

async function signIn(context, email) {
  const answer = await context.request.post('/gateway/sign-in', { data: { email } })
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

/** A phone's screen with an empty cache; for the home page, its user is signed in. */
export async function openContext(browser, address, screen, email = EMPLOYEE) {
  const context = await browser.newContext({
    baseURL: address,
    viewport: { width: 390, height: 844 },
    serviceWorkers: 'block',
    ignoreHTTPSErrors: true,
  })
  if (screen === 'home') await signIn(context, email)
  return context
}

/** Records the time within the page, because Playwright may notice the element late on a busy machine. */
export function noteUsefulTime(selector) {
  const observer = new MutationObserver(() => {
    if (!document.querySelector(selector)) return
    window.usefulAfter = performance.now()
    observer.disconnect()
  })
  observer.observe(document, { childList: true, subtree: true })
}

/** Opens the login page, or the home page on a signed-in user's first visit, with the CPU of a phone. */
export async function openFirstPage(browser, address, screen, { isNetworkSlow = false, email } = {}) {
  const context = await openContext(browser, address, screen, email)
  const page = await context.newPage()
  const devTools = await context.newCDPSession(page)
  await devTools.send('Emulation.setCPUThrottlingRate', { rate: 4 })
  if (isNetworkSlow) await devTools.send('Network.emulateNetworkConditions', SLOW_MOBILE)

  await page.addInitScript(noteUsefulTime, USEFUL[screen])
  await page.goto('/')
  await page.waitForFunction(() => window.usefulAfter)

  const times = await page.evaluate(() => ({
    usefulAfter: window.usefulAfter,
    paintedAfter: performance.getEntriesByName('first-contentful-paint')[0].startTime,
  }))
  return { page, devTools, ...times }
}
