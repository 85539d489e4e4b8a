/*
 * Checks, through a spy on the telemetry plugin, that the page open during a session is reported
 * and a page opened after it is not.
 */
import { expect, test, vi } from 'vitest'
import { telemetryRouterPlugin } from '@/appInsights'
import { renderInApp } from '@/components/testing/renderInApp'
import { history } from '@/helpers/history'
import { removeTokens } from '../helpers/tokensHelpers'
import { useSiteVisitTracking } from './useSiteVisitTracking'

const visitor = { contactId: 'u1', site: { id: 's1', name: 'Brno' }, language: 'cs-CZ' }

function Visits() {
  useSiteVisitTracking(visitor)
  return null
}

test('only pages that somebody opens while signed in count as their visits', async () => {
  const track = vi.spyOn(telemetryRouterPlugin, 'trackPageView')
  localStorage.setItem('refreshToken', 'token')
  await renderInApp(<Visits />)
  // The tokens must go before the navigation, because the new location makes the hook check the
  // session again.
  removeTokens()
  history.push('/access/login')
  await expect.poll(() => track.mock.calls.map(([{ uri }]) => uri)).toEqual(['/home'])
})
