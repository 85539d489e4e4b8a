/*
 * Checks that a value is decoded exactly once, so "a%252Fb" gives "a%2Fb", and stays raw if
 * decoding fails.
 */
import { expect, test } from 'vitest'
import { matchRoute } from './matchRoute'

test.each([
  ['/sites/Caf%C3%A9%20du%20Nord/map', 'Café du Nord'],
  ['/sites/a%2Fb', 'a/b'],
  ['/sites/50%25%2F2', '50%/2'],
  ['/sites/a%252Fb', 'a%2Fb'],
  ['/sites/100%', '100%'],
])('the value in %s is read as "%s"', (pathname, id) => {
  expect(matchRoute({ path: '/sites/:id' }, pathname)?.params).toEqual({ id })
})
