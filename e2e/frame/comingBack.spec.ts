/*
 * Checks the ways back: through the browser's history, through the page's own button, and where no
 * earlier page exists. It covers the scroll position, articles opened by a link, and forms with a
 * summary, which must lead back step by step without losing answers or going round in circles.
 */
import type { Page } from '@playwright/test'
import { expectFilledIn, fillIn, formsWithSummary } from '../support/keptForms'
import { expect, test } from '../support/test'
import { throwOut } from '../support/throwOut'

/**
 * Presses the button on the page, unlike `page.goBack()`, which uses the browser's history; the
 * tests need both.
 */
const goBack = (page: Page) => page.getByRole('button', { name: 'Return to the previous page' }).click()

test('on the way back a page opens where the user had left it, a new one at its top', async ({ page }) => {
  const last = page.getByRole('group', { name: 'What shall the canteen cook?' })
  const search = page.getByRole('searchbox', { name: 'Search' })
  await page.goto('/content')
  await last.click()
  await expect(page).toHaveURL(/details$/)
  await page.goBack()
  // The click had scrolled down to this tile, so seeing it again means that the position was
  // restored.
  await expect(last).toBeInViewport()

  await last.click()
  await goBack(page)
  await expect(last).toBeInViewport()

  // Reached through the navigation, a page counts as new: the search box at its top must be
  // visible, even in the Newsfeed that was scrolled before.
  for (const name of ['Contacts', 'Newsfeed']) {
    await page.getByRole('button', { name: 'Open navigation' }).click()
    await page.getByRole('link', { name, exact: true }).click()
    await expect(search).toBeInViewport()
  }
})

// Opened directly, these pages have nothing in the app to go back to, so the button has to lead to
// the page above them.
for (const [address, above] of [
  ['/content/news-0/details', '/content'],
  ['/notifications', '/home'],
] as const)
  test(`the way back from ${address} leads to ${above} where nothing was open before`, async ({ page }) => {
    await page.goto(address)
    await goBack(page)
    await expect(page).toHaveURL(above)
  })

test('an article opened by its link has a way out, also after a look at the notifications', async ({
  page,
}) => {
  const article = '/content/news-0/details'
  await page.goto(article)
  for (const returnToArticle of [goBack, () => page.goBack()]) {
    await page.getByRole('link', { name: 'notifications' }).click()
    await expect(page).toHaveURL('/notifications')
    // After a reload, whatever the app kept in memory about the way here is gone, and both ways
    // back must still work.
    await page.reload()
    await returnToArticle(page)
    await expect(page).toHaveURL(article)
  }
  // The visits to the notifications must not count as the way back from the article, or this would
  // lead there again.
  await goBack(page)
  await expect(page).toHaveURL('/content')
})

// Forms that name no account are filled in as an employee.
for (const { signedInAs = 'employee', ...form } of formsWithSummary) {
  test.describe(form.name, () => {
    test.use({ signedInAs })

    test('leads back to the summary that opened it, with everything kept, and then out', async ({ page }) => {
      const submit = page.getByRole('button', { name: 'Submit' })
      await fillIn(page, form)
      await page.getByRole('button', { name: 'Next' }).click()
      await page.getByRole('listitem').getByRole('link').last().click()
      await expectFilledIn(page, form)
      await throwOut(page)
      await expectFilledIn(page, form)

      await goBack(page)
      await expect(submit).toBeVisible()
      // The value of the last field has to stand in the summary, which shows that the answers came
      // back with it.
      await expect(page.getByText(Object.values(form.fields).at(-1)!)).toBeVisible()
      await goBack(page)
      await expectFilledIn(page, form)
      const address = page.url()
      // The third step must reach neither the form nor its summary again; otherwise the user would
      // go to and fro between them.
      await goBack(page)
      await expect(page).not.toHaveURL(address)
      await expect(submit).toBeHidden()
    })
  })
}
