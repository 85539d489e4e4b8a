import { expect, test } from 'vitest'
import { getTutorialPath, getTutorialReturnPath } from './tutorialDetour'

test.each([
  '/service_request',
  '/service_request/create/describe?code=A+B&x=1',
  '/service_request/create/describe?code=a%26b?c',
])('the tutorial leads back to %s', path => {
  const { search } = new URL(getTutorialPath(path), 'https://app.example.com')
  expect(getTutorialReturnPath(search)).toBe(path)
})

test.each([
  '',
  '?redirectTo=',
  '?redirectTo=https://elsewhere.example.com',
  '?redirectTo=//elsewhere.example.com',
])('the tutorial at "%s" leads to the list', search =>
  expect(getTutorialReturnPath(search)).toBe('/service_request'),
)
