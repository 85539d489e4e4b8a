import { expect, test } from './support/test'

const DOCUMENTS = '/v1/legaldocuments'

for (const [oddity, { call, body }] of Object.entries<{ call: string; body: unknown }>({
  'a theme without colours': { call: 'GET /v1/user/theme', body: { id: '1', name: 'Plain', settings: null } },
  'no list of legal documents': { call: `GET ${DOCUMENTS}`, body: { documents: null } },
  'an acknowledgement without a type': {
    call: `GET ${DOCUMENTS}/acknowledgements`,
    body: { acknowledgements: [{ documentId: '1', acknowledgedOn: '2026-01-01' }] },
  },
  'no list of services': { call: 'GET /v1/sites/*/available-services', body: { availableServices: null } },
}))
  test(`${oddity} keeps nobody from their account, now or at the next visit`, async ({ page, gateway }) => {
    await gateway.addFault({ call, status: 200, body })
    const heading = page.getByRole('heading', { name: /Account|Privacy Policy/ })
    await page.goto('/account')
    await expect(heading).toBeVisible()
    await page.reload()
    await expect(heading).toBeVisible()
  })

test('a language that nobody knows leaves the client in English', async ({ page }) => {
  await page.route('**/user/context?*', async route => {
    const response = await route.fetch()
    const user = (await response.json()) as object
    await route.fulfill({
      response,
      json: { ...user, preferredLanguage: { id: '1', languageCode: 'no tag!' } },
    })
  })
  await page.goto('/home')
  await expect(page.getByText(/^Good (morning|afternoon|evening)/)).toBeVisible()
  await page.goto('/account')
  await expect(page.getByRole('heading', { name: 'Account' })).toBeVisible()
})
