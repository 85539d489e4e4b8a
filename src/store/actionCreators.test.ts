import { expect, test } from 'vitest'
import { makeActionCreator, makeModuleActionCreator } from './actionCreators'

test('action creators name their fields', () => {
  expect(makeActionCreator<{ username: string }>('USERNAME_SET', 'username')('emma')).toEqual({
    type: 'USERNAME_SET',
    username: 'emma',
  })
  const persistLocally = { moduleId: 'Core', cacheVersion: '1' }
  const create = makeModuleActionCreator<{ geoCode: string; by: string | null }>(
    'GEOGRAPHY_SET',
    { geoCode: {}, by: { defaultValue: ({ geoCode }) => `by ${geoCode}` }, persistLocally },
    'Core',
  )
  expect(create({ geoCode: 'FR' })).toEqual({
    type: 'GEOGRAPHY_SET',
    geoCode: 'FR',
    by: 'by FR',
    moduleId: 'Core',
    persistLocally,
  })
  expect(create({ geoCode: 'FR', by: null }).by).toBeNull()
})
