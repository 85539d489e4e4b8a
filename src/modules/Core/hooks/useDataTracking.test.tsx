/*
 * Runs the tracking hook in the app with a simulated iPhone that denies tracking, then checks the
 * banner, the cookies and a later consent.
 */
import { expect, test, vi } from 'vitest'
import { renderInApp } from '@/components/testing/renderInApp'
import { bridge } from '@/native'
import { store } from '@/store/store'
import { startMonitoring } from '@/telemetry/monitoringClient'
import { setDataTracking } from '../state/actions'
import { useDataTracking } from './useDataTracking'

// Hoisted, as the imports below would otherwise be evaluated before the key is set.
vi.hoisted(() => vi.stubEnv('INSIGHTS_KEY', '00000000-0000-4000-8000-000000000000'))

function Question() {
  useDataTracking()
  return null
}

test('who has refused tracking on iOS gets no cookie banner and no cookies that come later', async () => {
  vi.spyOn(bridge, 'isNative').mockReturnValue(true)
  vi.spyOn(bridge, 'platform').mockReturnValue('ios')
  vi.spyOn(bridge.tracking, 'status').mockResolvedValue('denied')
  await renderInApp(<Question />)
  await expect.poll(() => store.getState().Core.user.useDataTracking).toBe(false)

  // Added after the refusal, as hiding must also work for a banner that loads late.
  document.body.insertAdjacentHTML('beforeend', '<p id="onetrust-banner-sdk">We value your privacy</p>')
  await expect.element(document.getElementById('onetrust-banner-sdk')).not.toBeVisible()
  const monitoring = startMonitoring()
  // Returning false discards each event before it is sent, so the test can look at the cookies
  // without any telemetry leaving it.
  monitoring.addTelemetryInitializer(() => false)
  monitoring.trackEvent({ name: 'refused' })
  expect(document.cookie).not.toContain('ai_')

  store.dispatch(setDataTracking({ dataTracking: true }))
  monitoring.trackEvent({ name: 'allowed' })
  await expect.poll(() => document.cookie).toContain('ai_user')
})
