/*
 * Checks the Core reducer by running short action sequences from the default state and looking at
 * the state that results. The cases cover what survives a user load, a logout and a new login, and
 * how setup options are cleaned before they are stored.
 */
import { expect, test } from 'vitest'
import type { CoreAction } from '../types/coreActions'
import type { CoreState, SetupOption } from '../types/coreState'
import { getSetupOption } from '@/helpers/getSetupOption'
import { coreReducer } from './coreReducer'
import { defaultState } from './defaultState'

/**
 * Folds the actions in order, each getting the state the one before it left. `reduce` also passes
 * an index and the array, which `coreReducer` ignores.
 */
const run = (...actions: CoreAction[]) => actions.reduce<CoreState>(coreReducer, defaultState)

/**
 * Without a `siteId` the answer has no site and asks for the choice of one.
 */
const userContext = (siteId?: string) =>
  ({
    type: 'USER_CONTEXT_RETURNED',
    user: { username: 'from the server', firstName: 'Emma' },
    context: { site: siteId ? { id: siteId, name: siteId } : undefined },
    access: { shouldSelectSiteContext: !siteId },
  }) satisfies CoreAction

test('the user’s data keep the name they signed in with and tell of a new site', () => {
  const named: CoreAction = { type: 'USERNAME_SET', username: 'emma@example.com' }
  const state = run(named, userContext('a'), userContext('b'))
  expect(state.user).toMatchObject({ username: 'emma@example.com', firstName: 'Emma' })
  expect(state.context).toMatchObject({ site: { id: 'b' }, previousSite: { id: 'a' }, siteHasChanged: true })
  // Loading site b again compares b with b, so the flag drops back to false.
  expect(coreReducer(state, userContext('b')).context.siteHasChanged).toBe(false)
})

test('a logout leaves the country alone', () => {
  const geography: CoreAction = { type: 'GEOGRAPHY_SET', geoCode: 'EU' }
  const state = run(geography, userContext('a'), { type: 'RESET_STATE' })
  expect(state).toEqual({ ...defaultState, context: { ...defaultState.context, currentGeoCode: 'EU' } })
})

test('the next user inherits nothing but a name typed before', () => {
  const typed: CoreAction = { type: 'USERNAME_SET', username: 'noah@example.com' }
  // This login carries no username, so the typed one stays, while `firstName` returns to the
  // default.
  const state = run(userContext('a'), typed, { type: 'LOGGED_IN', currentGeoCode: 'FR' })
  expect(state.context.site).toBeUndefined()
  expect(state.user).toMatchObject({ username: 'noah@example.com', firstName: '' })
})

test.each([
  ['null is off', { value: null }, false],
  ['nothing is on', {}, true],
])('a setup option whose value is %s', (_what, value, isActive) => {
  // The cast is needed because the second case has no `value`, which `SetupOption` requires.
  const setupOptions = [{ name: 'hidePhone', code: 'hidePhone', ...value } as SetupOption]
  const services = [{ name: 'MyAccount', setupOptions }]
  const [service] = run({ type: 'AVAILABLE_SERVICES_DEFINED', services }).services.list
  expect(getSetupOption('hidePhone', service?.setupOptions).isActive).toBe(isActive)
})

test('setup options are kept by their trimmed codes', () => {
  const setupOptions = [
    { name: null, code: null, value: null },
    { name: 'Module', code: ' module ', value: ' Order ' },
  ]
  const { services } = run({
    type: 'AVAILABLE_SERVICES_DEFINED',
    services: [{ name: 'Food.Menu', setupOptions }],
  })
  // The option with a null code is dropped, and both code and value lose their outer spaces.
  expect(services.list[0]?.setupOptions).toEqual([{ name: 'Module', code: 'module', value: 'Order' }])
})
