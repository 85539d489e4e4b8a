/*
 * Checks that an unanswered token refresh doesn't keep the user logged out. The request is
 * replaced by a promise that never settles, so the status can change only through the branch that
 * runs when the answer is late.
 */
import { Provider } from 'react-redux'
import { beforeEach, expect, test, vi } from 'vitest'
import { renderHook } from 'vitest-browser-react'
import { noteRenewal } from '@/api/isLoggedIn'
import { LOCAL_STORAGE_KEYS } from '@/config/constants'
import { useLoginStatus } from '@/helpers/hooks/useLoginStatus'
import { createAppStore } from '@/store/createAppStore'
import { renewSession } from './tokens'

vi.mock(import('@/api/tokenRefresh'), async importOriginal => ({
  ...(await importOriginal()),
  requestTokenRefresh: () => new Promise(() => {}),
}))

// This mark isn't kept in the store, so a new store alone wouldn't reset it between tests.
beforeEach(() => noteRenewal(false))

test('while the gateway is silent, an expired session counts again before its refresh has ended', async () => {
  localStorage.setItem(LOCAL_STORAGE_KEYS.ACCESS_TOKEN_VALID_UNTIL, '1')
  localStorage.setItem(LOCAL_STORAGE_KEYS.REFRESH_TOKEN, 'a refresh token')
  const store = createAppStore()
  const { result } = await renderHook(() => useLoginStatus().isLoggedIn, {
    wrapper: ({ children }) => <Provider store={store}>{children}</Provider>,
  })
  expect(result.current).toBe(false)

  // Not awaited, as it would never resolve here.
  void store.dispatch(renewSession())
  await expect.poll(() => result.current, { timeout: 3000 }).toBe(true)
})
