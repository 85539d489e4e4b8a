/*
 * Checks that both factories build plain actions: one pairs values with field names by position,
 * the other takes named arguments and fills gaps from defaults.
 */
import { expect, test } from 'vitest'
import { makeActionCreator, makeModuleActionCreator } from './actionCreators'

test('action creators name their fields', () => {
  expect(makeActionCreator('USERNAME_SET', 'username')('emma')).toEqual({
    type: 'USERNAME_SET',
    username: 'emma',
  })
  const persistLocally = { moduleId: 'Core', cacheVersion: '1' }
  const create = makeModuleActionCreator(
    'APPLY_LANGUAGE',
    { code: {}, isUserSelected: { defaultValue: ({ code }) => code !== 'en-US' }, persistLocally },
    'Core',
  )
  expect(create({ code: 'fr-FR' })).toEqual({
    type: 'APPLY_LANGUAGE',
    code: 'fr-FR',
    isUserSelected: true,
    moduleId: 'Core',
    persistLocally,
  })
  // An explicit false counts as given, because only undefined calls `defaultValue`.
  expect(create({ code: 'fr-FR', isUserSelected: false }).isUserSelected).toBe(false)
})
