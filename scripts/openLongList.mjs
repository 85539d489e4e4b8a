const SITES = 5000

async function multiplySites(route) {
  const response = await route.fetch()
  const { sites } = await response.json()
  const copies = Array.from({ length: SITES }, (_, index) => {
    const site = sites[index % sites.length]
    return { ...site, id: `${site.id}-${index}`, name: `${site.name} ${index}` }
  })
  await route.fulfill({ response, json: { sites: copies } })
}

/** Opens the site list in a tab of its own, as a user of thousands of sites finds it after scrolling on. */
export async function openLongList(context) {
  const page = await context.newPage()
  const devTools = await context.newCDPSession(page)
  await page.route('**/sites/user-available*', multiplySites)
  await page.goto('/sites')
  const tiles = page.getByTestId('tile')
  for (const shown of [25, 50, 75]) await tiles.nth(shown - 1).evaluate(tile => tile.scrollIntoView())
  await page.getByRole('searchbox').evaluate(field => field.focus({ preventScroll: true }))
  await devTools.send('Emulation.setCPUThrottlingRate', { rate: 4 })
  return page
}
