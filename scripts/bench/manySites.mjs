/** Makes the gateway return this number of sites, which are renamed copies of its own. */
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

/** Opens a tab at full speed. `slowDown` then throttles the CPU to that of a phone, for the measurement itself. */
export async function openTab(context) {
  const page = await context.newPage()
  const devTools = await context.newCDPSession(page)
  return { page, devTools, slowDown: () => devTools.send('Emulation.setCPUThrottlingRate', { rate: 4 }) }
}

/** Opens a list of 5000 sites in a new tab and scrolls down, so that 75 of them are rendered. */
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
