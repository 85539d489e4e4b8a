import type { ITelemetryItem } from '@microsoft/applicationinsights-web'
import { afterEach, beforeEach, expect, test, vi } from 'vitest'
import { history } from '@/helpers/history'
import { setGeoProperties, setUserSiteProperties, trackButtonClick } from './analyticsClient'
import { createAnalytics } from './createAnalytics'
import { startMonitoring } from './monitoringClient'

vi.hoisted(() =>
  vi
    .stubEnv('INSIGHTS_KEY', '00000000-0000-4000-8000-000000000000')
    .stubEnv('PIANO_SITE_ID', '123')
    .stubEnv('PIANO_COLLECTION_DOMAIN', 'analytics.example')
    .stubEnv('PORTAL_ENV_CODE', 'UAT'),
)

const SECRETS = /reset-id|reset-code|ann@|secret/

beforeEach(() => history.replace('/access/password_reset/reset-id?code=reset-code&mail=ann@site.example'))
afterEach(() => vi.restoreAllMocks())

test('monitoring learns of steps, failures and pages, and of no secret in them', async () => {
  const client = startMonitoring()
  const items: ITelemetryItem[] = []
  client.addTelemetryInitializer(item => {
    items.push(item)
    return false
  })
  client.trackEvent({ name: 'Step', properties: { link: '/a?token=secret' } })
  client.trackException(
    { exception: new Error('GET /a?subscription-key=secret') },
    { user: 'ann@site.example' },
  )
  client.trackPageView({ uri: history.location.pathname })

  await expect
    .poll(() => items.map(({ baseType }) => baseType))
    .toEqual(expect.arrayContaining(['EventData', 'ExceptionData', 'PageviewData']))
  expect(JSON.stringify(items)).not.toMatch(SECRETS)
})

test('analytics gets what happened before its client had loaded, and no secret with it', async () => {
  const bodies: string[] = []
  vi.spyOn(navigator, 'sendBeacon').mockImplementation((_url, body) => bodies.push(body as string) > 0)
  document.body.insertAdjacentHTML('beforeend', '<div id="root"><h1>First screen</h1></div>')

  setGeoProperties('CZ')
  createAnalytics().trackPageViewEvent('/home')
  trackButtonClick('early', { to: '/a?subscription-key=secret' })
  await expect.poll(() => bodies).toHaveLength(2)
  expect(JSON.parse(bodies[0]!)).toMatchObject({
    events: [
      {
        name: 'button.click',
        data: {
          button: 'early',
          quorvel_site_country: 'CZ',
          quorvel_region: '',
          app_env: 'UAT',
          nav_platform: 'web',
        },
      },
    ],
  })
  expect(bodies[0]).not.toMatch(SECRETS)

  setUserSiteProperties('site', 'Brno', 'contract', 'North', 'ann')
  setUserSiteProperties()
  trackButtonClick('signed out')
  await expect.poll(() => bodies).toHaveLength(3)
  expect(bodies[2]).not.toMatch(/Brno|North|"ann"/)
})
