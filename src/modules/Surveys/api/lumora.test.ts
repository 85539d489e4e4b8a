/*
 * Runs the survey queries for the brand that also has surveys of its own, against a simulated
 * gateway. It covers the merged order, the requested period, partial failure and unusual dates.
 */
import '@/api/testing/device'
import { addFault, callsOf, resetGateway } from '@/api/testing/gateway'
import { signIn } from '@/api/testing/signIn'
import { beforeEach, expect, test, vi } from 'vitest'
import { createAppStore } from '@/store/createAppStore'
import { getOpenSurveys } from '../components/SurveysList/getOpenSurveys'
import { surveysApi } from '.'

// Hoisted above the imports, because the surveys API picks its base by brand as soon as its module
// loads.
vi.hoisted(() => vi.stubEnv('APP_NAME', 'Lumora'))

beforeEach(async () => {
  resetGateway()
  await signIn()
})

const site = { siteId: 'riverside', contractId: 'halden', languageCode: 'en-GB' }
/**
 * A new store for each call means that no cached result hides a fault added between two fetches.
 */
const fetchSurveys = () => createAppStore().dispatch(surveysApi.endpoints.getSurveys.initiate(site))

test('the site’s own surveys follow those of the vendor, who are asked for 240 days each way', async () => {
  const { data } = await fetchSurveys()
  expect(data?.map(({ name }) => name)).toEqual([
    'How do you like your workplace?',
    'How was your lunch?',
    'Getting to work',
  ])
  const [call] = await callsOf('GET /v2/content/homepage')
  expect(call!.query).toMatchObject({
    siteId: ['riverside'],
    contractId: ['halden'],
    languageCode: ['en-GB'],
  })
  const readDay = (name: string) => Date.parse(call!.query[name]![0]!)
  // The period runs 240 days back and 240 ahead, so 480 days in milliseconds divided by those of
  // one day.
  expect((readDay('endDate') - readDay('startDate')) / 86_400_000).toBe(480)
})

// The first fault still applies to the second fetch. With the feed emptied as well, there is
// nothing left to show, and the error of the site's own list is returned.
test('without the site’s own surveys those of the vendor still show; with neither it is a failure', async () => {
  await addFault({ call: 'GET /v2/survey/list', status: 404 })
  expect((await fetchSurveys()).data).toHaveLength(1)
  await addFault({ call: 'GET /v2/content/homepage', status: 200, body: { contents: [] } })
  const { isError, data } = await fetchSurveys()
  expect({ isError, data }).toEqual({ isError: true, data: undefined })
})

test('surveys that the server dates to the year 1 are open, those without a date are not', async () => {
  // The same two surveys are sent through both sources, as each has its own date conversion. The
  // prefix on the vendor's ids tells them apart in the result.
  const list = [{ id: 'own', publishedDate: '0001-01-01T00:00:00' }, { id: 'own draft' }]
  const contents = list.map(({ id, ...survey }) => ({
    ...survey,
    id: `outside ${id}`,
    type: 'Inmoment-Survey',
  }))
  await addFault({ call: 'GET /v2/survey/list', status: 200, body: list })
  await addFault({ call: 'GET /v2/content/homepage', status: 200, body: { contents } })
  const { data = [] } = await fetchSurveys()
  expect(getOpenSurveys(data).map(({ id }) => id)).toEqual(['outside own', 'own'])
})
