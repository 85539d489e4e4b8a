/*
 * Feeds SVG drawings to the app through prepared answers and checks that the pages around them
 * still react. Before each test the site gets three services, of which the first refers to a
 * picture; the test then supplies a drawing under that same id. One drawing is enormously costly
 * to paint, the other tries to spread beyond its frame.
 */
import { NEWS } from '../../gateway/data/news'
import { expect, test } from '../support/test'

const ICON = 'icon'

/**
 * The drawing goes unchanged between the tags of a 48 by 48 root, so it can even close that root
 * itself, as the last test does. The content is Base64, and btoa throws on characters beyond
 * U+00FF.
 */
const toRecord = (drawing: string) => ({
  id: ICON,
  mimeType: 'image/svg+xml',
  content: btoa(`<svg xmlns="http://www.w3.org/2000/svg" width="48" height="48">${drawing}</svg>`),
})

const service = (name: string, imageId?: string) => ({
  id: name,
  name,
  setupOptions: [],
  navigation: { isEnabled: true, orderIndex: 1, name, imageId },
})

const availableServices = [service('Event', ICON), service('Content'), service('Contact')]

test.beforeEach(({ gateway }) =>
  gateway.addFault({
    call: 'GET /v1/sites/*/available-services',
    status: 200,
    body: { availableServices },
  }),
)

test('a drawing of millions of parts holds up neither the services nor an article', async ({
  page,
  gateway,
}) => {
  // Each level has eight paths that are masked by the level below, so the work grows eightfold per
  // level: m0 paints 8 paths, m1 stands for 64, and m8 for 8 to the power of 9, about 134 million.
  // The markup stays small, with 72 paths in the masks.
  const step = (level: number) =>
    `<mask id="m${level}">${`<path fill="#fff" mask="url(#m${level - 1})" d="M0 0h9v9z"/>`.repeat(8)}</mask>`
  const steps = Array.from({ length: 9 }, (_, level) => step(level)).join('')
  const picture = toRecord(`${steps}<path mask="url(#m8)" d="M0 0h48v48z"/>`)
  await gateway.addFault({ call: 'GET /v1/images', status: 200, body: [picture] })
  await gateway.addFault({
    call: 'GET /v1/contents/news-0',
    status: 200,
    body: { ...NEWS[0], images: [picture] },
  })

  await page.goto('/services')
  // A mask is not painted by itself, so the test asks for its presence and not its visibility.
  // Finding it also shows that the drawing is part of the page's own document, while the article
  // further down uses an image with a data address.
  await expect(page.locator('svg mask').first()).toBeAttached()
  await page.getByRole('group', { name: 'Contacts' }).click()
  await expect(page).toHaveURL('/contacts')

  await page.goto('/content/news-0/details')
  await page.locator('img[src^="data:image/svg"]').click()
  await expect(page.getByRole('dialog')).toBeVisible()
})

test('an icon stays in its place', async ({ page, gateway }) => {
  // The path starts at -999 and is 9999 wide and high, so it would cover the window if nothing
  // clipped it. It is used twice: in a nested svg with visible overflow, and in a second root,
  // scaled 99 times, that follows after the first has been closed early.
  const cover = '<path d="M-999-999h9999v9999h-9999z"/>'
  await gateway.addFault({
    call: 'GET /v1/images',
    status: 200,
    body: [
      toRecord(
        `<svg overflow="visible" class="cover">${cover}</svg></svg><svg transform="scale(99)">${cover}`,
      ),
    ],
  })
  await page.goto('/services')
  await expect(page.locator('path[d^="M-999"]').first()).toBeAttached()
  await expect(page.locator('.cover')).toHaveCount(0)
  // Playwright clicks only once the target itself would receive the press, so a drawing that lay
  // over the list would make this time out.
  await page.getByRole('group', { name: 'Contacts' }).click()
  await expect(page).toHaveURL('/contacts')
})
