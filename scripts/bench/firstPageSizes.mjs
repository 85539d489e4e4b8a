import { gzipSync } from 'node:zlib'
import { openTab } from './manySites.mjs'
import { openContext, USEFUL } from './openFirstPage.mjs'

const LIMIT = 260

/** The elements whose presence shows that a first page has its content: on the home page, that of all widgets. */
const COMPLETE = { login: USEFUL.login, home: '#root:has(h2):not(:has([aria-busy]))' }

/** What the first page can do without waits for a second in `afterFirstScreen`. Here that second never ends. */
function stopLongTimers() {
  const startTimer = window.setTimeout.bind(window)
  window.setTimeout = (callback, delay, ...values) =>
    delay >= 1000 ? 0 : startTimer(callback, delay, ...values)
}

/**
 * The compressed kilobytes of all scripts and styles that load until a first page has its content. Whatever it doesn't
 * wait for is held back, so that the figure is the same on every machine.
 */
async function measureCode(browser, address, screen) {
  const context = await openContext(browser, address, screen)
  const { page, devTools } = await openTab(context)
  await page.addInitScript(stopLongTimers)
  // No picture arrives: an SVG would bring the sanitiser, and few sites have any.
  await devTools.send('Fetch.enable', { patterns: [{ urlPattern: '*/images*' }] })
  const files = []
  page.on('request', request => {
    if (['script', 'stylesheet'].includes(request.resourceType())) files.push(request)
  })
  await page.goto('/')
  await page.locator(COMPLETE[screen]).first().waitFor({ state: 'attached' })

  let sizes
  do {
    sizes = await Promise.all(files.map(async file => gzipSync(await (await file.response()).body()).length))
    // The content may bring more files, and these again.
    await page.evaluate(() => new Promise(requestIdleCallback))
  } while (files.length > sizes.length)
  await context.close()
  return sizes.reduce((sum, size) => sum + size, 0) / 1000
}

export async function measureFirstPageSizes(browser, address) {
  const figures = []
  for (const screen of ['login', 'home']) {
    const size = await measureCode(browser, address, screen)
    figures.push({ owner: `all that the ${screen} page needs as the first`, size, limit: LIMIT })
  }
  return figures
}
