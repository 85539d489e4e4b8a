import { openFirstPage } from './openFirstPage.mjs'

const LIMITS = { paint: { fast: 500 }, useful: { fast: 1000, slow: 3500 } }

/** Opens the login and the home page with an empty cache, on a fast and on a slow network. */
export async function measureFirstPages(browser, address) {
  const figures = []
  for (const screen of ['login', 'home']) {
    for (const network of ['fast', 'slow']) {
      const visit = await openFirstPage(browser, address, screen, { isNetworkSlow: network === 'slow' })
      const where = `${screen}${network === 'slow' ? ', slow mobile network' : ''}`
      figures.push(
        {
          name: `${where}: first paint`,
          unit: 'ms',
          limit: LIMITS.paint[network],
          value: visit.paintedAfter,
        },
        {
          name: `${where}: can be used`,
          unit: 'ms',
          limit: LIMITS.useful[network],
          value: visit.usefulAfter,
        },
      )
      await visit.page.context().close()
    }
  }
  return figures
}
