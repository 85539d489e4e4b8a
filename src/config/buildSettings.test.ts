import { readFileSync } from 'node:fs'
import { expect, test } from 'vitest'
import { BUILD_SETTINGS } from './buildSettings'

test('the example file names every setting of a build, and no other', () => {
  const named = [...readFileSync('.env.example', 'utf8').matchAll(/^(\w+)=/gm)].map(([, name]) => name)
  expect(new Set(named)).toEqual(new Set(BUILD_SETTINGS))
})
