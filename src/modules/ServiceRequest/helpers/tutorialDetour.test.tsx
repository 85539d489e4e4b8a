/*
 * Checks the way to the tutorial and back: the return path survives the trip through the address,
 * foreign targets are refused, and the tutorial counts as seen even if that can't be stored.
 */
import { expect, test, vi } from 'vitest'
import { getTutorialPath, getTutorialReturnPath, isTutorialDue } from './tutorialDetour'
import { saveSRTutorial } from './tutorialState'

// The plus sign, `%26` and second question mark would change if the path were put into the query
// unencoded.
test.each([
  '/service_request',
  '/service_request/create/describe?code=A+B&x=1',
  '/service_request/create/describe?code=a%26b?c',
])('the tutorial leads back to %s', path => {
  const { search } = new URL(getTutorialPath(path), 'https://app.example.com')
  expect(getTutorialReturnPath(search)).toBe(path)
})

// The last one has no scheme, but two leading slashes still name another host, so checking for a
// first slash wouldn't be enough.
test.each([
  '',
  '?redirectTo=',
  '?redirectTo=https://elsewhere.example.com',
  '?redirectTo=//elsewhere.example.com',
])('the tutorial at "%s" leads to the list', search =>
  expect(getTutorialReturnPath(search)).toBe('/service_request'),
)

test('who has seen the tutorial gets past it also with a full storage', () => {
  localStorage.clear()
  expect(isTutorialDue()).toBe(true)
  vi.spyOn(console, 'error').mockReturnValue(undefined)
  // Each write now fails, so the answer after saving can't come from a new entry in storage.
  vi.spyOn(Storage.prototype, 'setItem').mockImplementation(() => {
    throw new DOMException('Full', 'QuotaExceededError')
  })
  saveSRTutorial({ lastDisplayed: new Date().toISOString() })
  expect(isTutorialDue()).toBe(false)
  vi.restoreAllMocks()
})
