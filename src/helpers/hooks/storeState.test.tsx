/*
 * Checks hooks that read the Redux store, some of them together with local storage.
 * `renderWithOptions` builds a new store for each test, renders the hook below its `Provider` and
 * hands the store back, so that a test can dispatch to it. Local storage is shared by the tests
 * and therefore cleared before each one.
 */
import type { ReactNode } from 'react'
import { Provider } from 'react-redux'
import { beforeEach, expect, test } from 'vitest'
import { renderHook } from 'vitest-browser-react'
import { LOCAL_STORAGE_KEYS } from '@/config/constants'
import { defaultState } from '@/modules/Core/state/defaultState'
import type { SetupOption } from '@/modules/Core/types/coreState'
import { createAppStore } from '@/store/createAppStore'
import { useGeoCode } from './useGeoCode'
import { useIsSetupOptionEnabled } from './useIsSetupOptionEnabled/useIsSetupOptionEnabled'
import { useLoginStatus } from './useLoginStatus'
import { useSetupOption, useSetupOptions } from './useSetupOptions'

function renderWithOptions<Result>(hook: () => Result, setupOptions: SetupOption[] = []) {
  // `MyAccount` is the only service in the list, so a lookup for another name finds none.
  const store = createAppStore({
    Core: {
      ...defaultState,
      user: { ...defaultState.user, isGuest: true },
      services: { list: [{ name: 'MyAccount', setupOptions }], visited: [] },
    },
  })
  const wrapper = ({ children }: { children: ReactNode }) => <Provider store={store}>{children}</Provider>
  return renderHook(hook, { wrapper }).then(rendered => ({ ...rendered, store }))
}

beforeEach(() => localStorage.clear())

// The columns are the name and value of the stored option, then the expected `isActive` and
// `isEnabled`. The two hooks differ: "DisableNotifications" is still found by `useSetupOption`,
// which ignores case, but `useIsSetupOptionEnabled` compares name and value exactly, so "True"
// doesn't enable either.
test.each([
  ['disableNotifications', 'true', true, true],
  ['DisableNotifications', 'true', true, false],
  ['disableNotifications', 'false', true, false],
  ['disableNotifications', 'True', true, false],
  ['disableNotifications', '', false, false],
  ['another', 'true', false, false],
])('the option "%s" with the value "%s"', async (name, value, isActive, isEnabled) => {
  const { result } = await renderWithOptions(
    () => ({
      option: useSetupOption('disableNotifications', 'MyAccount'),
      isEnabled: useIsSetupOptionEnabled('disableNotifications', 'MyAccount'),
      ofAnotherService: useSetupOptions('disableNotifications', 'Event'),
    }),
    [{ name, value }],
  )
  expect(result.current.option.isActive).toBe(isActive)
  expect(result.current.option.value).toBe(isActive ? value : null)
  expect(result.current.isEnabled).toBe(isEnabled)
  // A service that is not in the list yields one inactive entry for the requested name, not an
  // empty array.
  expect(result.current.ofAnotherService).toEqual([{ isActive: false, value: null }])
})

test('the region follows the geography, and requests find it in local storage', async () => {
  const storedRegion = () => localStorage.getItem(LOCAL_STORAGE_KEYS.CURRENT_REGION_CODE)
  const { result, store, act } = await renderWithOptions(useGeoCode)
  // The hook's effect has already written here; otherwise the cleared storage would return null.
  expect(storedRegion()).toBe('')

  const geographiesList = [
    { code: 'CZ', name: 'Czechia', regionCode: 'EU' },
    { code: 'US', name: 'United States', regionCode: 'NA' },
  ]
  // No geography has been chosen yet, so the default CZ is also the current one and gives the
  // region EU.
  await act(() => {
    store.dispatch({ type: 'GEOGRAPHIES_RETURNED', geographiesList, defaultGeoCode: 'CZ' })
  })
  expect(result.current).toEqual({ defaultGeoCode: 'CZ', currentGeoCode: 'CZ', currentRegionCode: 'EU' })
  expect(storedRegion()).toBe('EU')

  await act(() => {
    store.dispatch({ type: 'GEOGRAPHY_SET', geoCode: 'US' })
  })
  expect(result.current.currentRegionCode).toBe('NA')
  expect(storedRegion()).toBe('NA')
})

test('a guest with a valid token is signed in', async () => {
  // The token must be stored before the render: a change in local storage alone doesn't make the
  // selector run again. Being a guest and being signed in are independent, so both are true here.
  localStorage.setItem(LOCAL_STORAGE_KEYS.ACCESS_TOKEN_VALID_UNTIL, String(Date.now() + 60_000))
  const { result } = await renderWithOptions(useLoginStatus)
  expect(result.current).toMatchObject({ isGuest: true, isLoggedIn: true })
})
