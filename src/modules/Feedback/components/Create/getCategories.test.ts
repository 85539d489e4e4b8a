/*
 * Checks that names are trimmed, empty pieces dropped, and the examples offered for a null
 * setting.
 */
import { expect, test } from 'vitest'
import { getCategories } from './getCategories'

test.each([
  [' Cafeteria ; Reception;', ['Cafeteria', 'Reception']],
  [' ; ', []],
  [null, ['default category example 1', 'default category example 2']],
])('the setting "%s" offers %o', (setting, categories) => expect(getCategories(setting)).toEqual(categories))
