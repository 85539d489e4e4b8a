import { clear, get, set } from 'idb-keyval'
import { beforeEach, expect, test, vi } from 'vitest'
import { LOCAL_STORAGE_KEYS } from '@/config/constants'
import { loadModuleReducer } from '@/modules/moduleFiles'
import { createAppStore } from './createAppStore'
import { readPersistedEntry } from './persistedEntries'
import { getUserKey } from './moduleSlices'
import type { SliceAction } from './types'

vi.mock('@/modules/moduleFiles', async importOriginal => ({
  ...(await importOriginal<typeof import('@/modules/moduleFiles')>()),
  loadModuleReducer: vi.fn<typeof loadModuleReducer>(),
}))

const signIn = (username: string) => ({ type: 'LOGGED_IN' as const, username })
const keepCore = { moduleId: 'Core', cacheVersion: '0.4' }
const keepTheme: SliceAction = {
  type: 'THEME_RETURNED',
  id: '1',
  name: 'Blue',
  settings: [],
  persistLocally: { ...keepCore, userSpecific: false },
}
const keepServices: SliceAction = {
  type: 'AVAILABLE_SERVICES_DEFINED',
  services: [{ name: 'Event' }],
  persistLocally: keepCore,
}
const keepLanguage = {
  type: 'APPLY_LANGUAGE' as const,
  code: 'de-DE',
  isUserSelected: true,
  persistLocally: { moduleId: 'Shared', cacheVersion: '0.4', userSpecific: false },
}

beforeEach(async () => {
  await clear()
  localStorage.clear()
  localStorage.setItem(LOCAL_STORAGE_KEYS.ACCESS_TOKEN_VALID_UNTIL, String(Date.now() + 60_000))
})

test('what marked actions leave is on the device for the next start, without its locks', async () => {
  const store = createAppStore()
  store.dispatch(signIn('Ann@Site.example'))
  store.dispatch({ type: 'USER_CONTEXT_FETCHING' })
  store.dispatch(keepServices)
  await expect
    .poll(() => get('Core'))
    .toMatchObject({
      version: '0.4',
      userId: 'ann@site.example',
      data: { locks: {}, services: { list: [{ name: 'Event' }] } },
    })
})

test('a session that has ended keeps nothing of the user, and the device keeps its language', async () => {
  localStorage.clear()
  const store = createAppStore()
  store.dispatch(signIn('ann'))
  store.dispatch(keepServices)
  store.dispatch(keepLanguage)
  await expect.poll(() => get('Shared')).toMatchObject({ userId: null })
  expect(await get('Core')).toBeUndefined()
})

test('the next user finds nothing of the last, also not what came with a theme', async () => {
  const store = createAppStore()
  store.dispatch(signIn('ann'))
  store.dispatch(keepTheme)
  store.dispatch(keepLanguage)
  await expect.poll(() => get('Core')).toMatchObject({ userId: 'ann' })
  store.dispatch(signIn('ANN'))
  store.dispatch(signIn('bob'))
  await expect.poll(() => get('Core')).toBeUndefined()
  expect(await get('Shared')).toBeDefined()
})

test('a page that is left at once passes the removal of the last user’s data on to the next', async () => {
  const store = createAppStore()
  store.dispatch(signIn('ann'))
  store.dispatch(keepServices)
  await expect.poll(() => get('Core')).toMatchObject({ userId: 'ann' })
  store.dispatch(signIn('bob'))
  window.dispatchEvent(new Event('pagehide'))
  expect(await get('Core')).toBeDefined()
  expect(await readPersistedEntry('Core')).toBeUndefined()
})

test('a guest finds nothing of the guest before', async () => {
  const store = createAppStore()
  const guest = { ...signIn('guest_user'), isGuest: true }
  store.dispatch(guest)
  store.dispatch(keepServices)
  await expect.poll(() => get('Core')).toBeDefined()
  store.dispatch(guest)
  await expect.poll(() => get('Core')).toBeUndefined()
})

test('a state that can’t be copied is reported, and the action goes through', () => {
  const report = vi.spyOn(console, 'error').mockReturnValue()
  const store = createAppStore()
  store.injectReducer('Odd', (state = { handler: () => 1 }) => state)
  const persistLocally = { moduleId: 'Odd', cacheVersion: '0', userSpecific: false }
  const action: SliceAction = { type: 'RESET_STATE', persistLocally }
  expect(store.dispatch(action)).toBe(action)
  expect(report).toHaveBeenCalled()
})

test('the region of a chosen geography is stored before the next request', () => {
  const store = createAppStore()
  const geographiesList = [{ name: 'Europe', code: 'EU', regionCode: 'EU' }]
  store.dispatch({ type: 'GEOGRAPHIES_RETURNED', geographiesList, defaultGeoCode: '' })
  store.dispatch({ type: 'GEOGRAPHY_SET', geoCode: 'EU' })
  expect(localStorage.getItem(LOCAL_STORAGE_KEYS.CURRENT_REGION_CODE)).toBe('EU')
  store.dispatch({ type: 'GEOGRAPHY_SET', geoCode: 'unknown' })
  expect(localStorage.getItem(LOCAL_STORAGE_KEYS.CURRENT_REGION_CODE)).toBe('EU')
})

test('a module whose slice does not load holds nobody up', async () => {
  vi.spyOn(console, 'error').mockReturnValue()
  vi.mocked(loadModuleReducer).mockRejectedValue(new Error('offline'))
  const store = createAppStore()
  await store.injectReducerFromModuleId('Menus')
  expect(store.injectedReducers).toEqual({})
})

test('a new slice starts from what the device kept in its version; one that exists keeps its state', async () => {
  vi.mocked(loadModuleReducer).mockResolvedValue({
    reducer: (state, { type }) => (type === 'RESET_STATE' ? { ...state, menus: [] } : state),
    defaultState: { menus: [], foodFacilities: [], locks: {} },
  })
  await set('Menus', { version: '0.5', userId: null, data: { menus: ['soup'] } })
  await set(getUserKey('Menus'), { version: 'older', userId: null, data: { menus: ['stale'] } })
  const store = createAppStore()
  const readMenus = () => (store.getState() as unknown as { Menus: object }).Menus

  await store.injectReducerFromModuleId('Menus')
  expect(readMenus()).toEqual({ menus: ['soup'], foodFacilities: [], locks: {} })
  store.dispatch({ type: 'RESET_STATE' })
  await store.injectReducerFromModuleId('Menus')
  expect(readMenus()).toMatchObject({ menus: [] })
})
