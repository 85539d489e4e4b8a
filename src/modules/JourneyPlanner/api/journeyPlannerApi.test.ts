/*
 * Feeds incomplete answers to the timetable endpoints and checks that only usable data comes out.
 */
import '@/api/testing/device'
import { addFault, resetGateway } from '@/api/testing/gateway'
import { expect, test } from 'vitest'
import { createAppStore } from '@/store/createAppStore'
import { journeyPlannerApi } from './journeyPlannerApi'

const { getOrigins, getSchedules } = journeyPlannerApi.endpoints

// In the second row the null entry is dropped, while "soon" isn't a time and the duration is null.
// Both end up undefined, which `toEqual` ignores, so only the empty itinerary remains.
test.each([
  [null, []],
  [[null, { departure: 'soon', durationMins: null }], [{ itinerary: '' }]],
])('the timetable %j has the buses %j', async (body, buses) => {
  resetGateway()
  await addFault({ call: 'GET /v1/journeyplanner/schedules', status: 200, body })
  const query = { originStopId: '1', destinationStopId: '2' }
  expect(await createAppStore().dispatch(getSchedules.initiate(query)).unwrap()).toEqual(buses)
})

// Only the first stop has both an id and a name.
test('a stop without a name or an id is none that anybody can choose', async () => {
  resetGateway()
  const stop = { id: '1', name: 'Quai' }
  const body = [null, stop, { id: '2', name: null }, { name: 'Gare' }]
  await addFault({ call: 'GET /v1/journeyplanner/stops', status: 200, body })
  expect(await createAppStore().dispatch(getOrigins.initiate()).unwrap()).toEqual([stop])
})
