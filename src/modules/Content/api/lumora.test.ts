/*
 * Checks the feed request of the lumora brand, then opens the first item of that feed as an
 * article.
 */
import '@/api/testing/device'
import { callsOf, resetGateway } from '@/api/testing/gateway'
import { signIn } from '@/api/testing/signIn'
import { afterEach, expect, test, vi } from 'vitest'
import { createAppStore } from '@/store/createAppStore'
import { RIVERSIDE } from '../../../../gateway/data/sites.ts'
import { contentApi } from './contentApi'

// Hoisted above the imports because contentApi reads its configuration while it is being loaded; a
// later change would not reach it.
vi.hoisted(() => vi.stubEnv('APP_NAME', 'Lumora'))
afterEach(() => void vi.useRealTimers())

test('the brand on the main API asks for 60 days before and after today', async () => {
  // Only Date is faked, so real timers keep running for the awaited calls. Counted from 1 March
  // 2024, 60 days back is 1 January, as that February has 29 days, and 60 days ahead is 30 April.
  vi.useFakeTimers({ now: new Date(2024, 2, 1, 12), toFake: ['Date'] })
  resetGateway()
  await signIn()
  const { dispatch } = createAppStore()
  const { getHome, getContent } = contentApi.endpoints
  const [item] = await dispatch(getHome.initiate({ siteId: RIVERSIDE.id, languageCode: 'en-GB' })).unwrap()
  const [call] = await callsOf('GET /v2/content/homepage')
  expect(call?.query).toEqual({
    siteId: [RIVERSIDE.id],
    languageCode: ['en-GB'],
    startDate: ['2024-01-01'],
    endDate: ['2024-04-30'],
    'subscription-key': ['main-key'],
  })
  const article = dispatch(getContent.initiate({ id: item!.id, siteId: RIVERSIDE.id })).unwrap()
  expect(await article).toMatchObject({ title: item!.title, siteIds: [RIVERSIDE.id] })
})
