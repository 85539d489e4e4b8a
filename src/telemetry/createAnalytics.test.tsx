import { afterEach, beforeEach, expect, test, vi } from 'vitest'
import { removeTokens } from '@/modules/Core/helpers/tokensHelpers'
import { defaultState } from '@/modules/Core/state/defaultState'
import { bridge } from '@/native'
import { createAppStore } from '@/store/createAppStore'
import * as client from './analyticsClient'
import { createAnalytics } from './createAnalytics'

vi.mock('./analyticsClient', { spy: true })

function startAs(useDataTracking?: boolean) {
  localStorage.setItem('refreshToken', 'token')
  createAppStore({
    Core: {
      ...defaultState,
      context: { ...defaultState.context, site: { id: 's1', name: 'Brno' } },
      user: { ...defaultState.user, contactId: 'u1', contract: { id: 'c1', name: 'North' }, useDataTracking },
    },
  })
}

beforeEach(() => vi.useFakeTimers())
afterEach(() => {
  vi.useRealTimers()
  vi.restoreAllMocks()
  vi.clearAllMocks()
})

test('only the page that stays is reported, with who and where', () => {
  startAs()
  document.title = 'Home'
  const { trackPageViewEvent } = createAnalytics()
  trackPageViewEvent('/sites')
  vi.advanceTimersByTime(399)
  trackPageViewEvent('/home')
  trackPageViewEvent('/facilities/123/details')
  vi.advanceTimersByTime(400)
  expect(client.trackPageDisplay).toHaveBeenCalledExactlyOnceWith('/home', 'Home')
  expect(client.setUserSiteProperties).toHaveBeenLastCalledWith('s1', 'Brno', 'c1', 'North', 'u1')

  trackPageViewEvent('/facilities/123/details', false, '123')
  vi.advanceTimersByTime(400)
  expect(client.trackFacilityPageDisplay).toHaveBeenCalledExactlyOnceWith(
    '/facilities/123/details',
    '123',
    'Home',
  )
})

test('nothing is reported of a user whose session has just ended', () => {
  startAs()
  const { trackPageViewEvent } = createAnalytics()
  trackPageViewEvent('/access/login')
  removeTokens()
  vi.advanceTimersByTime(400)
  expect(client.trackPageDisplay).toHaveBeenCalledOnce()
  expect(client.setUserSiteProperties).toHaveBeenCalledExactlyOnceWith()
})

test.each([
  [undefined, 0],
  [false, 0],
  [true, 1],
])('on iOS with tracking allowed: %s', (isAllowed, times) => {
  vi.spyOn(bridge, 'isNative').mockReturnValue(true)
  vi.spyOn(bridge, 'platform').mockReturnValue('ios')
  startAs(isAllowed)
  const { trackButtonClickEvent, trackPageViewEvent } = createAnalytics()
  trackButtonClickEvent('send')
  trackPageViewEvent('/home')
  vi.advanceTimersByTime(400)
  expect(client.trackButtonClick).toHaveBeenCalledTimes(times)
  expect(client.trackPageDisplay).toHaveBeenCalledTimes(times)
  expect(client.setGeoProperties).toHaveBeenCalledTimes(2 * times)
})
