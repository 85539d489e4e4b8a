/*
 * Checks in a browser that useContentView reports nothing before a title exists, and does not
 * report again on a render with unchanged values. A small component drives the hook through two
 * buttons, and a mock records the reports.
 */
import { useState } from 'react'
import { expect, test, vi } from 'vitest'
import { page } from 'vitest/browser'
import { renderInApp } from '@/components/testing/renderInApp'
import { trackContentViews } from './trackContentViews'
import { useContentView } from './useContentView'

// Vitest hoists this call above the imports, so the hook already gets the mock when it is loaded.
vi.mock('./trackContentViews', () => ({ trackContentViews: vi.fn<typeof trackContentViews>() }))

/** Gets its title after the first render, and can render again without a change. */
function Reader() {
  const [title, setTitle] = useState<string>()
  const [draws, setDraws] = useState(0)
  useContentView(title)
  return (
    <>
      <button onClick={() => setTitle('Yoga')}>Load</button>
      <button onClick={() => setDraws(draws + 1)}>Draw {draws}</button>
    </>
  )
}

test('an article counts as read once it is there, and once only', async () => {
  const contract = { id: 'contract', name: 'Halden' }
  const site = { id: 'site', name: 'Riverside' }
  const user = { username: '', firstName: 'Emma', contract }
  await renderInApp(<Reader />, { core: { user, context: { theme: null, site, siteIdBeforeChange: null } } })
  expect(trackContentViews).not.toHaveBeenCalled()
  await page.getByText('Load').click()
  await page.getByText('Draw 0').click()
  // Waiting for the new count proves that the second render took place before the calls are
  // compared.
  await expect.element(page.getByText('Draw 1')).toBeVisible()
  // Comparing the whole call list checks the number of reports and their content at once.
  expect(vi.mocked(trackContentViews).mock.calls).toEqual([
    [
      {
        contentTitle: 'Yoga',
        siteId: 'site',
        siteName: 'Riverside',
        contractId: 'contract',
        contractName: 'Halden',
        language: 'en-US',
      },
    ],
  ])
})
