/*
 * Loads the early script with a fake script element and checks which files it adds to the page's
 * head, and in which order.
 */
import { expect, test, vi } from 'vitest'

vi.hoisted(() => vi.stubEnv('USE_MOCK_DATA', 'true').stubEnv('CONSENT_SCRIPT_ID', 'id'))

test('only the first screen’s own files share the line with the client', async () => {
  const element = document.createElement('script')
  element.dataset.files = JSON.stringify({ home: ['/home.js'], login: ['/login.js', '/login.css'] })
  // The script reads `currentScript` as soon as it is imported, so this must come before the
  // import.
  vi.spyOn(document, 'currentScript', 'get').mockReturnValue(element)
  const add = vi.spyOn(document.head, 'append').mockReturnValue()
  await import('.')
  const added = add.mock.calls.flat() as (HTMLLinkElement | HTMLScriptElement)[]
  const addresses = added.map(file => file.getAttribute('href') ?? file.getAttribute('src'))
  // Without a refresh token the login files are chosen, followed by the two text files.
  expect(addresses).toEqual([
    '/login.js',
    '/login.css',
    expect.stringMatching('en-US'),
    expect.stringMatching('en-US'),
  ])
})
