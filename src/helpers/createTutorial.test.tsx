/*
 * Checks the way through a tutorial and back, and when it is due. One tutorial serves nearly all
 * tests; clearing the storage doesn't reset the state it keeps in memory, so the test that fills
 * this comes last.
 */
import { beforeEach, expect, test, vi } from 'vitest'
import { createTutorial } from './createTutorial'

const description = {
  path: '/requests/tutorials',
  homePath: '/requests',
  updatedOn: '2022-04-20T10:00:00Z',
  storageKey: 'request_tutorial',
}
const tutorial = createTutorial(description)
beforeEach(() => localStorage.clear())

// The return path isn't encoded, so its own "?", "&" and "%26" must come back unchanged.
test.each(['/requests', '/requests/create/describe?code=A+B&x=1', '/requests/create/describe?code=a%26b?c'])(
  'the tutorial leads back to %s',
  path => {
    const { search } = new URL(tutorial.getPath(path), 'https://app.example.com')
    expect(tutorial.getReturnPath(search)).toBe(path)
  },
)

test.each([
  '',
  '?redirectTo=',
  '?redirectTo=https://elsewhere.example.com',
  '?redirectTo=//elsewhere.example.com',
])('the tutorial at "%s" leads to the module', search =>
  expect(tutorial.getReturnPath(search)).toBe('/requests'),
)

// The limit is exclusive: a tutorial seen at the very second of the update isn't due again.
test.each([
  ['{"lastDisplayed":"2022-04-20T09:59:59Z"}', true],
  ['{"lastDisplayed":"2022-04-20T10:00:00Z"}', false],
  ['{}', true],
  ['no JSON', true],
])('after %s it is due: %s', (stored, isDue) => {
  localStorage.setItem('request_tutorial', stored)
  expect(tutorial.isDue()).toBe(isDue)
})

test('who has seen the tutorial gets past it also with a full storage', () => {
  expect(tutorial.isDue()).toBe(true)
  vi.spyOn(console, 'error').mockReturnValue(undefined)
  vi.spyOn(Storage.prototype, 'setItem').mockImplementation(() => {
    throw new DOMException('Full', 'QuotaExceededError')
  })
  tutorial.saveTutorial({ lastDisplayed: new Date().toISOString() })
  expect(tutorial.isDue()).toBe(false)
  // The fallback belongs to one tutorial, so another one is still due.
  expect(createTutorial({ ...description, storageKey: 'other_tutorial' }).isDue()).toBe(true)
  vi.restoreAllMocks()
})
