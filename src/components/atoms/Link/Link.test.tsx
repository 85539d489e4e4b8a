/*
 * Clicks a Link for various addresses and checks both outcomes: the path the router ends up on,
 * and the URL handed to openUrl. Refused addresses must change neither.
 */
import { MemoryRouter, useLocation } from 'react-router'
import { expect, test, vi } from 'vitest'
import { page } from 'vitest/browser'
import { render } from 'vitest-browser-react'
import { Link } from './Link'

/**
 * vi.mock runs before the imports, so the mock function has to be created in vi.hoisted to exist
 * by then.
 */
const { openUrl } = vi.hoisted(() => ({ openUrl: vi.fn() }))
// Replaces openUrl alone, so that addresses are still sorted by the real helpers.
vi.mock('@/helpers/misc/urls', async importActual => ({ ...(await importActual<object>()), openUrl }))

const Path = () => <output>{useLocation().pathname}</output>

test.each([
  ['/services', '/services', undefined],
  ['HTTPS://example.com/page', '/', 'HTTPS://example.com/page'],
  ['//example.com/page', '/', 'https://example.com/page'],
  ['/\\example.com/page', '/', 'https://example.com/page'],
  ['//', '/', undefined],
  ['file:///etc/hosts', '/', undefined],
  ['javascript:window.hacked()', '/', undefined],
])('%s leads to the page %s and opens the outside address %s', async (to, path, outside) => {
  openUrl.mockClear()
  await render(
    <MemoryRouter>
      <Link to={to}>Go</Link>
      <Path />
    </MemoryRouter>,
  )
  await page.getByRole('link', { name: 'Go' }).click()
  await expect.element(page.getByText(path, { exact: true })).toBeVisible()
  expect(openUrl.mock.calls.flat()).toEqual(outside ? [outside] : [])
})
