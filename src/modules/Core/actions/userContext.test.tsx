/*
 * Checks that answers arriving late or out of order never mix one user's or site's data with
 * another's. The mocked client keeps every request open, so a test decides which one is answered
 * first. A test starts a load by signing in or dispatching, takes the open request with
 * `findCall`, answers it, and then looks at the Core state. Each test gets a new store, an empty
 * request list and an empty `localStorage`, since tokens and state from an earlier test would
 * change who counts as signed in.
 */
import { beforeEach, expect, test, vi } from 'vitest'
import { renderHook } from 'vitest-browser-react'
import type { ApiRequest } from '@/api/types'
import { useUnsentInput } from '@/helpers/hooks/useUnsentInput'
import { sleep } from '@/helpers/misc/wait'
import { createAppStore } from '@/store/createAppStore'
import type { AppStore } from '@/store/types'
import { userContextApi } from '../api/account/userContextApi'
import { userContextReturned } from '../state/userContextReturned'
import type { UserContext } from '../types/userContext'
import { signIn } from './signIn'
import { getUserContext } from './userContext'

interface Call {
  url: string
  answer: (data: object) => void
}

/** The client's calls that the test has not answered yet. */
const gateway = vi.hoisted(() => ({ calls: [] as Call[] }))
// The other exports of the client stay real; only `apiClient` is replaced, so the store and the
// actions run their own code up to the request.
vi.mock(import('@/api/apiClient'), async importOriginal => {
  const original = await importOriginal()
  // The promise stays pending until the test calls `answer`, and it can only resolve with status
  // 200, so failures can't be played through here.
  const ask = ({ url }: ApiRequest) =>
    new Promise(resolve => gateway.calls.push({ url, answer: data => resolve({ status: 200, data }) }))
  return { ...original, apiClient: ask as unknown as typeof original.apiClient }
})

const findCall = (end: string) =>
  vi.waitFor(() => {
    // Takes the oldest open request whose URL has this ending. The `throw` makes `waitFor` try
    // again until the request has been made.
    const index = gateway.calls.findIndex(({ url }) => url.endsWith(end))
    if (index < 0) throw new Error(`Nobody asks for ${end}`)
    // Removing the request lets the next search for the same ending find the newer one, as with
    // Anna's and then Ben's `/user/context`.
    return gateway.calls.splice(index, 1)[0]!
  })

let store: AppStore
const encode = (value: object) => btoa(JSON.stringify(value))
const enter = (username: string) => {
  // Has the three dot-separated parts of a JWT, with the username as its `sub` claim. `btoa`
  // throws on characters outside Latin-1, so the test names must stay within it.
  const access_token = `${encode({})}.${encode({ sub: username, exp: 4_102_444_800 })}.x`
  return store.dispatch(signIn({ access_token, token_type: 'bearer', expires_in: 1 }, { username }))
}

beforeEach(() => {
  localStorage.clear()
  gateway.calls = []
  store = createAppStore()
})

test('a user’s data that come after the next user has signed in are dropped', async () => {
  await enter('anna')
  const late = await findCall('/user/context')
  const session = await enter('ben')
  const call = await findCall('/user/context')
  // Anna's answer comes first but after Ben's sign-in, so its site 'a' would remain in the state
  // if it were applied, as Ben's answer names no site.
  late.answer({ firstName: 'Anna', site: { id: 'a' } })
  call.answer({ firstName: 'Ben' })
  await session?.userContext
  expect(store.getState().Core).toMatchObject({ user: { firstName: 'Ben' }, context: { site: undefined } })
})

test('a site’s services that come after the user has left it are dropped', async () => {
  const enterSite = async (id: string) => {
    const loaded = store.dispatch(getUserContext())
    const call = await findCall('/user/context')
    call.answer({ firstName: 'Anna', site: { id } })
    // The promise is wrapped in an object because an async function that returned it directly
    // would wait for it, while the services are still unanswered.
    return { loaded, services: await findCall(`/${id}/available-services`) }
  }
  const first = await enterSite('a')
  const second = await enterSite('b')
  second.services.answer({ availableServices: [{ name: 'Event' }] })
  await second.loaded
  first.services.answer({ availableServices: [{ name: 'Content' }] })
  await first.loaded
  expect(store.getState().Core.services).toMatchObject({ list: [{ name: 'Event' }], isMissing: false })
})

test('another site that comes late waits for what the user is typing', async () => {
  const getSite = () => store.getState().Core.context.site?.id
  const answer = async (id: string) => (await findCall('/user/context')).answer({ site: { id } })
  await enter('anna')
  await answer('a')
  await vi.waitFor(() => expect(getSite()).toBe('a'))

  const form = await renderHook(() => useUnsentInput(true))
  void store.dispatch(getUserContext({ isInBackground: true }))
  await answer('b')
  // A check that nothing happens can't be polled, as it would pass at once. The pause gives a
  // wrongly applied site 'b' time to show up.
  await sleep(100)
  expect(getSite()).toBe('a')
  await form.unmount()
  await vi.waitFor(() => expect(getSite()).toBe('b'))
})

test('a site switched elsewhere comes with its services, even if only the account’s data are asked for', async () => {
  const bringSite = async (id: string) => (await findCall('/user/context')).answer({ site: { id } })
  const bringServices = async (siteId: string, name: string) =>
    (await findCall(`/${siteId}/available-services`)).answer({ availableServices: [{ name }] })
  const getShown = () => {
    const { context, services } = store.getState().Core
    return [context.site?.id, ...services.list.map(({ name }) => name)]
  }
  const loaded = store.dispatch(getUserContext())
  await bringSite('d')
  await bringServices('d', 'Event')
  await loaded
  expect(getShown()).toEqual(['d', 'Event'])

  // This query only brings the account's data. Its answer names 'e' while the store has 'd', so
  // `takeUserContext` starts a full load, which is why site 'e' has to be brought twice below.
  void store.dispatch(userContextApi.endpoints.getAccountUserContext.initiate({}))
  await bringSite('e')
  await bringSite('e')
  await vi.waitFor(() => expect(getShown()).toEqual(['e']))
  await bringServices('e', 'Content')
  await vi.waitFor(() => expect(getShown()).toEqual(['e', 'Content']))
})

test('the last site’s services go, even if another call has brought the new site first', async () => {
  const load = async (id: string) => {
    const loaded = store.dispatch(getUserContext())
    ;(await findCall('/user/context')).answer({ site: { id } })
    return { loaded, services: await findCall(`/${id}/available-services`) }
  }
  const { loaded, services } = await load('c')
  services.answer({ availableServices: [{ name: 'Event' }] })
  await loaded
  expect(store.getState().Core.services.list).toHaveLength(1)

  // Puts site 'd' into the state without its services. The load that follows therefore sees no
  // change of site, yet the services of 'c' must still go.
  store.dispatch(userContextReturned({ site: { id: 'd' } } as UserContext))
  // The services of 'd' stay unanswered, so the list can only be empty if the old one is removed
  // before the new one arrives.
  await load('d')
  expect(store.getState().Core.services.list).toEqual([])
})
