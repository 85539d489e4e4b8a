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

  const codeSizes = []
  page.on('response', response => {
    const isCode = ['script', 'stylesheet'].includes(response.request().resourceType())
    if (isCode) codeSizes.push(response.body().then(body => gzipSync(body).length))
  })
  await page.goto('/')
  await page.getByRole('heading', { level: 1 }).first().waitFor()
  const usefulAfter = await page.evaluate(() => performance.now())
  return { page, devTools, usefulAfter, codeSizes: await Promise.all(codeSizes) }
}
