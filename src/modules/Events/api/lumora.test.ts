/*
 * Checks the query dates that the brand with its own date range sends for future and past events,
 * from a store action through to the recorded gateway calls.
 */
import '@/api/testing/device'
import { callsOf, resetGateway } from '@/api/testing/gateway'
import { signIn } from '@/api/testing/signIn'
import { afterEach, beforeEach, expect, test, vi } from 'vitest'
import { createAppStore } from '@/store/createAppStore'
import { RIVERSIDE } from '../../../../gateway/data/sites.ts'
import { eventsApi } from './eventsApi'

// Hoisted above the imports, so that modules which read the brand while loading already find it.
vi.hoisted(() => vi.stubEnv('APP_NAME', 'Lumora'))
// Months count from 0, so this is 29 February. With just Date faked, real timers still drive the
// requests.
beforeEach(() => void vi.useFakeTimers({ now: new Date(2024, 1, 29, 12), toFake: ['Date'] }))
afterEach(() => void vi.useRealTimers())

test('the brand on the main API asks for the year that begins or ends today', async () => {
  resetGateway()
  await signIn()
  const { dispatch } = createAppStore()
  // Awaiting each request fixes the order of the calls compared below.
  for (const future of [true, false])
    await dispatch(
      eventsApi.endpoints.getEvents.initiate({ siteId: RIVERSIDE.id, future, preferredevents: false }),
    )
  const calls = await callsOf('GET /v3/event/list')
  // A year from 29 February has no such day, so both outer dates become 28 February.
  expect(calls.map(({ query }) => [query.startDate, query.endDate])).toEqual([
    [['2024-02-29'], ['2025-02-28']],
    [['2023-02-28'], ['2024-02-29']],
  ])
})
