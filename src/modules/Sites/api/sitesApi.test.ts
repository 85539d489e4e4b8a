/*
 * Runs the sites endpoints in a real store against the test gateway, where `addFault` delays or
 * replaces the answer to a call. Each test resets the gateway and signs in first, so that calls
 * and faults from one test don't reach the next.
 */
import '@/api/testing/device'
import { addFault, callsOf, resetGateway } from '@/api/testing/gateway'
import { signIn } from '@/api/testing/signIn'
import { expect, test, vi } from 'vitest'
import { tolvApi } from '@/api/tables'
import { createAppStore } from '@/store/createAppStore'
import { OBSERVATORY } from '../../../../gateway/data/sites.ts'
import { sitesApi } from './sitesApi'

vi.mock('@/helpers/history', () => ({ history: { location: { pathname: '/sites' } } }))

const SWITCH = 'POST /v1/sites/switch/*'

test('a switch that is answered after its user has signed out changes nothing', async () => {
  resetGateway()
  await signIn()
  const { dispatch } = createAppStore()

  // The delay keeps the switch open long enough to reset the store in between.
  await addFault({ call: SWITCH, delay: 100 })
  const switching = dispatch(sitesApi.endpoints.selectSite.initiate({ site: OBSERVATORY }))
  // The reset must not come before the gateway has received the switch, or the late answer would
  // not be tested.
  await expect.poll(() => callsOf(SWITCH)).toHaveLength(1)
  dispatch(tolvApi.util.resetApiState())
  expect(await switching).toHaveProperty('error')
  // Leaves time for the delayed answer and for a reload of the context that might follow it.
  // Without this pause the empty list of calls would prove nothing.
  await new Promise(resolve => setTimeout(resolve, 300))
  expect(await callsOf('GET /v1/user/context')).toEqual([])
})

test('a site whose coordinates are empty has no place on the map', async () => {
  resetGateway()
  await signIn()
  // The coordinates are present as an object, but their values are null, so a check for the object
  // alone would let this site through.
  const body = { sites: [OBSERVATORY, { id: 'new', geoCoordinates: { latitude: null, longitude: null } }] }
  await addFault({ call: 'GET /v1/sites/user-available', status: 200, body })
  const { data } = await createAppStore().dispatch(sitesApi.endpoints.getSites.initiate({}))
  expect(data?.map(({ geoCoordinates }) => geoCoordinates)).toEqual([OBSERVATORY.geoCoordinates, null])
})
