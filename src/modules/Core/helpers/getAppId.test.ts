/*
 * Checks that the id is cut at the last `.internal`, so an earlier one inside it survives.
 */
import { expect, test } from 'vitest'
import { getAppId } from './getAppId'

test.each([
  ['com.example.app', 'com.example.app'],
  ['com.example.app.internal', 'com.example.app'],
  ['com.internal.app.internal.test', 'com.internal.app'],
])('%s is known to the stores as %s', (packageName, appId) => {
  expect(getAppId(packageName)).toBe(appId)
})
