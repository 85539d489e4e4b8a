/*
 * Checks which part of an outside link becomes a path in the app.
 */
import { expect, test } from 'vitest'
import { getDeepLinkPath } from './deepLinks'

// In the last case, one replacement still leaves several slashes at the start, so the path is
// rejected.
test.each([
  ['https://app.example.com/Kestra/share/LYO?from=mail#part', '/share/LYO?from=mail'],
  ['https://app.example.com/share/LYO', '/share/LYO'],
  ['https://app.example.com/Kestra', '/'],
  ['https://app.example.com//evil.example.com', '/evil.example.com'],
  ['https://app.example.com/Kestra///evil.example.com', undefined],
])('%s opens %s', (url, path) => expect(getDeepLinkPath(url)).toBe(path))
