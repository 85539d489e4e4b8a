/*
 * Signs in as the helpdesk, whose site has standing surveys, and opens two of them from the
 * feedback page. Each opens in a new tab, and `openTile` returns the host and query parameters of
 * its address. Comparing these shows which details both hosts get and which only one does.
 */
import { PEOPLE } from '../../gateway/data/accounts'
import { CONTRACT, MILL_YARD } from '../../gateway/data/sites'
import { expect, test } from '../support/test'

test.use({ signedInAs: 'helpdesk' })

test('a site with standing surveys leads to them; only the vendor learns who answers', async ({
  page,
  context,
}) => {
  // The route is set on the context because the surveys open in pages of their own. It also keeps
  // the test off the network.
  await context.route(/surveys\.example\.com|forms\.example\.org/, route => route.fulfill({ body: 'Hello' }))
  const openTile = async (name: string) => {
    // Waiting begins together with the click, or the new tab could open unnoticed.
    const [survey] = await Promise.all([
      context.waitForEvent('page'),
      page.getByRole('heading', { name }).click(),
    ])
    // A new tab may at first have a blank address, so its URL is read only after it has changed.
    await survey.waitForURL(/example/)
    const { host, searchParams } = new URL(survey.url())
    return { host, ...Object.fromEntries(searchParams) }
  }

  await page.goto('/feedback')
  await expect(page.getByRole('heading', { name: 'Desk / Workstation area' })).toBeVisible()
  const particulars = { campaign: 'mill-2026', site: MILL_YARD.name, to: 'team@example.com' }
  expect(await openTile('Restaurant / Café')).toMatchObject({
    ...particulars,
    host: 'surveys.example.com',
    contact_first_name: PEOPLE.helpdesk.firstName,
    site_id: MILL_YARD.id,
    contract_id: CONTRACT.id,
  })
  const other = await openTile('Roof garden')
  expect(other).toMatchObject({ ...particulars, host: 'forms.example.org' })
  expect(other).not.toHaveProperty('contact_id')

  await page.getByRole('searchbox').fill('workstation')
  await expect(page.getByRole('heading', { name: 'Roof garden' })).toBeHidden()
  await expect(page.getByRole('heading', { name: 'Desk / Workstation area' })).toBeVisible()
})
