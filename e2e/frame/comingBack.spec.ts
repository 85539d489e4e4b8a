import { expect, test } from '../support/test'

test('on the way back a page opens where the user had left it, a new one at its top', async ({ page }) => {
  const last = page.getByRole('group', { name: 'What shall the canteen cook?' })
  const search = page.getByRole('searchbox', { name: 'Search' })
  await page.goto('/content')
  await last.click()
  await expect(page).toHaveURL(/details$/)
  await page.goBack()
  await expect(last).toBeInViewport()

  await last.click()
  await page.getByRole('button', { name: 'Return to the previous page' }).click()
  await expect(last).toBeInViewport()

  for (const name of ['Contacts', 'Newsfeed']) {
    await page.getByRole('button', { name: 'Open navigation' }).click()
    await page.getByRole('link', { name, exact: true }).click()
    await expect(search).toBeInViewport()
  }
})

for (const [address, above] of [
  ['/content/news-0/details', '/content'],
  ['/notifications', '/home'],
] as const)
  test(`the way back from ${address} leads to ${above} where nothing was open before`, async ({ page }) => {
    await page.goto(address)
    await page.getByRole('button', { name: 'Return to the previous page' }).click()
    await expect(page).toHaveURL(above)
  })
