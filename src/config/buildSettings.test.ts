/*
 * Keeps the example file of environment variables in step with the lists of settings.
 */
import { readFileSync } from 'node:fs'
import { expect, test } from 'vitest'
import { BUILD_SETTINGS, REQUIRED_SETTINGS } from './buildSettings'

/**
 * Takes names from the start of a line: "APP_NAME=x" gives "APP_NAME", "# APP_NAME=x" gives
 * nothing.
 */
const namesIn = (text = '') => new Set([...text.matchAll(/^(\w+)=/gm)].map(([, name]) => name))

test('the example file names every setting of a build, the required ones first', () => {
  const example = readFileSync('.env.example', 'utf8')
  expect(namesIn(example)).toEqual(new Set(BUILD_SETTINGS))
  // Sets ignore order, so only the side of the "# Optional" heading matters.
  expect(namesIn(example.split('# Optional')[0])).toEqual(new Set(['APP_NAME', ...REQUIRED_SETTINGS]))
})
