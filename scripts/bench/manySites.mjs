/** Has the gateway's few sites come many times over, each with a name of its own. */
export const serveManySites = (page, amount) =>
  page.route('**/sites/user-available*', async route => {
    const response = await route.fetch()
    const { sites } = await response.json()
    const copies = Array.from({ length: amount }, (_, index) => {
      const site = sites[index % sites.length]
      return { ...site, id: `${site.id}-${index}`, name: `${site.name} ${index}` }
    })
    await route.fulfill({ response, json: { sites: copies } })
  })

/** A tab that prepares itself at full speed, and is slowed down like a phone for what is measured. */
export async function openTab(context) {
  const page = await context.newPage()
  const devTools = await context.newCDPSession(page)
  return { page, devTools, slowDown: () => devTools.send('Emulation.setCPUThrottlingRate', { rate: 4 }) }
}

/** Opens the site list in a tab of its own, as a user of thousands of sites finds it after scrolling on. */
export async function openLongList(context) {
  const { page, slowDown } = await openTab(context)
  await serveManySites(page, 5000)
  await page.goto('/sites')
  const tiles = page.getByTestId('tile')
  for (const shown of [25, 50, 75]) await tiles.nth(shown - 1).evaluate(tile => tile.scrollIntoView())
  await page.getByRole('searchbox').evaluate(field => field.focus({ preventScroll: true }))
  await slowDown()
  return page
}
