import { expect, test } from 'vitest'
import { findWall } from './walls.mjs'

test.each([
  ['modules/Order/components/Menu/Menu', 'modules/Facilities/frontDoor', true],
  ['modules/Order/components/Menu/Menu', 'modules/Facilities/config', true],
  ['modules/Order/components/Menu/Menu', 'modules/Facilities/api/facilitiesApi', false],
  ['modules/Order/components/Menu/Menu', 'modules/Order/api/menuApi', true],
  ['modules/Order/components/Menu/Menu', 'modules/Core/hooks/useSite', true],
  ['modules/Core/components/App/App', 'modules/Sites/api/sitesApi', false],
  ['helpers/hooks/useImage', 'modules/Core/types/coreState', true],
  ['helpers/hooks/useImage', 'modules/Core/actions/logout', false],
  ['components/templates/ListPage/ListPage', 'modules/Sites/frontDoor', false],
  ['store/createAppStore', 'modules/Sites/reducers/sitesReducer', true],
])('%s may import %s: %s', (file, imported, isOpen) => {
  expect(findWall(file, imported) === undefined).toBe(isOpen)
})
