/*
 * Checks the order of the steps that follow a change of site, and how a switch without an answer
 * is judged. The thunks run on a small `dispatch` inside `follow` instead of a store. It writes
 * the name of each plain action to `steps`, which the tests compare with the expected order.
 * `steps` and the device's storage are shared by the tests, so both are reset before each one.
 */
import '@/api/testing/device'
import { beforeEach, expect, test, vi } from 'vitest'
import { LOCAL_STORAGE_KEYS } from '@/config/constants'
import {
  clearLocalServiceRequest,
  getLocalServiceRequest,
  saveLocalServiceRequest,
} from '@/services/localServiceRequests'
import type { AppDispatch, AppThunk, StoreState } from '@/store/types'
import { afterFirstSite, afterSiteSwitch, requestSwitch } from './siteSwitch'

// An empty object is enough, because `caller` reports that the user is still on the page, so
// `markPage` never reads the location.
vi.mock('@/helpers/history', () => ({}))
vi.mock('@/modules/Core/actions/tokens', () => ({ refreshAccessToken: () => ({ type: 'new token' }) }))
vi.mock('@/modules/Core/actions/userContext', () => ({ getUserContext: () => ({ type: 'load context' }) }))
// Records the wait without spending the time. Vitest hoists this call above the declaration of
// `steps`, which works because `steps` is read only when the function runs.
vi.mock('@/helpers/misc/wait', () => ({ waitSeconds: (seconds: number) => steps.push(`wait ${seconds} s`) }))

interface Step {
  type: string
  payload?: unknown
}

const caller = { isOnPage: () => true, isSameUser: () => true }
const steps: string[] = []
/**
 * Turns `tolvApi/invalidateTags` with the payload `['userContext']` into "tolvApi forgets
 * userContext". Several tags are joined by commas, and other actions keep their type as their
 * name.
 */
function nameOf({ type, payload }: Step) {
  const [table, change] = type.split('/')
  return change === 'invalidateTags' ? `${table} forgets ${String(payload)}` : type
}

/** Runs a switch. Each reload of the user's context finds the next of these sites, or fails for "failed". */
async function follow<Result>(thunk: AppThunk<Promise<Result>>, contexts: string[], isSSOUser = false) {
  // Starts with a site, as `afterSiteSwitch` records a last visited site only if there was one.
  // `getState` reads this variable anew on each call, so the thunks see the site change between
  // their steps.
  let site: { id: string } | null = { id: 'old' }
  const getState = () => ({ Core: { user: { isSSOUser }, context: { site } } }) as StoreState

  // A thunk leaves no step of its own, only the actions that it dispatches.
  function dispatch(action: Step | AppThunk<unknown>) {
    if (typeof action === 'function') return action(dispatch as AppDispatch, getState)
    steps.push(nameOf(action))
    if (action.type === 'CLEAR_SITE_CONTEXT') site = null
    if (action.type !== 'load context') return undefined
    // An exhausted list counts as a failure. A failed load leaves `site` as it is, which is null
    // after `CLEAR_SITE_CONTEXT`.
    const id = contexts.shift() ?? 'failed'
    if (id !== 'failed') site = { id }
    return { ok: id !== 'failed' }
  }
  return (await dispatch(thunk)) as Result
}

beforeEach(() => {
  steps.length = 0
  clearLocalServiceRequest()
  localStorage.setItem(LOCAL_STORAGE_KEYS.REFRESH_TOKEN, 'refresh-token')
})

const leave = ['CLEAR_SITE_CONTEXT', 'ADD_LAST_VISITED_SITE', 'tolvApi forgets userContext', 'load context']
const forgetLists = [
  'api forgets service_requests_locations,service_requests',
  'tolvApi forgets service_requests_locations,service_requests',
  'tolvApi forgets accommodation-requests',
]
const arrive = ['SITES_UPDATING_SUCCESS', ...forgetLists]
/**
 * The second round invalidates before it clears, the reverse of the first, and does not record a
 * last visited site again.
 */
const again = ['tolvApi forgets userContext', 'CLEAR_SITE_CONTEXT', 'load context']

// The third case returns the old site twice: the context is reloaded only once, and the switch
// then finishes all the same. In the last case `SITES_UPDATING_SUCCESS` is absent, because it
// depends on a loaded context.
test.each([
  ['renews the token first', ['new'], false, ['new token', ...leave, ...arrive]],
  ['keeps the token of a single sign-on', ['new'], true, [...leave, ...arrive]],
  ['loads an old context once more', ['old', 'old'], true, [...leave, ...again, ...arrive]],
  ['forgets the last site’s lists, even without a context', ['failed'], true, [...leave, ...forgetLists]],
])('a switch %s', async (_rule, contexts, isSSOUser, expected) => {
  // Gives the switch something to delete, as the final check would otherwise pass without any
  // clearing.
  saveLocalServiceRequest({ id: 'LOCAL-1' })
  await follow(afterSiteSwitch('new', caller), contexts, isSSOUser)
  expect(steps).toEqual(expected)
  expect(getLocalServiceRequest()).toEqual([])
})

test('the first choice renews every token, and gives the gateway time for the contract', async () => {
  expect(await follow(afterFirstSite('new'), ['old', 'new'], true)).toBe(true)
  const first = ['new token', 'CLEAR_SITE_CONTEXT', 'tolvApi forgets userContext', 'load context']
  expect(steps).toEqual([...first, 'wait 2 s', 'CLEAR_SITE_CONTEXT', 'load context'])
})

test('without a refresh token none is renewed', async () => {
  localStorage.removeItem(LOCAL_STORAGE_KEYS.REFRESH_TOKEN)
  await follow(afterSiteSwitch('new', caller), ['new'])
  expect(steps).toEqual([...leave, ...arrive])
})

test.each([
  ['counts if the server has the new site now', { data: { site: { id: 'new' } } }, undefined],
  ['has failed if the server has the old site', { data: { site: { id: 'old' } } }, {}],
  ['has failed if the server does not answer at all', { error: {} }, {}],
])('a switch without an answer %s', async (_, context, error) => {
  // The first answer belongs to the switch itself. Its error has no status, which makes
  // `requestSwitch` ask for the context and receive the second answer.
  const send = vi.fn().mockResolvedValueOnce({ error: {} }).mockResolvedValueOnce(context)
  expect(await requestSwitch('new', {}, send)).toEqual(error)
})
