/*
 * Checks `findWall` with a table of imports, one per row: the importing file, the imported one,
 * and whether that is open. Paths are relative to `src` and have no extension, as the lint rule
 * passes them.
 */
import { expect, test } from 'vitest'
import { findWall } from './walls.mjs'

// The last three rows show the exception for the calendar. As `CalendarFilter` counts as a
// molecule, level 1, it may import a molecule but no template, level 2. `Filter` beside it stays
// an atom, level 0.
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
  ['components/atoms/Form/SubmitButton', 'components/molecules/Alert/Alert', false],
  ['components/molecules/Map/Map', 'components/templates/QueryPage/QueryPage', false],
  ['components/molecules/Modal/Modal', 'components/molecules/Card/Card', true],
  ['components/templates/ListPage/ListPage', 'components/atoms/Title/Title', true],
  ['components/testing/renderInApp', 'components/templates/Layout/Layout', true],
  ['components/atoms/Filters/CalendarFilter', 'components/molecules/Modal/Modal', true],
  ['components/atoms/Filters/CalendarFilter', 'components/templates/ListPage/ListPage', false],
  ['components/atoms/Filters/Filter', 'components/molecules/Modal/Modal', false],
])('%s may import %s: %s', (file, imported, isOpen) => {
  // An open import gives undefined, so the rows don't depend on the wording of the reasons.
  expect(findWall(file, imported) === undefined).toBe(isOpen)
})
