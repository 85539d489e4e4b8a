/*
 * Runs the module's endpoints against a real store with mock data switched on, and checks that the
 * answers fit together. Each request goes through its endpoint's own definition, so the bodies are
 * tested in the form in which the screens get them. The expected numbers follow from the constants
 * in the mock files and change with them.
 */
import '@/api/testing/device'
import { expect, test, vi } from 'vitest'
import { siteContactsApi } from '@/api/siteContactsApi'
import { createAppStore } from '@/store/createAppStore'
import { serviceRequestApi } from '../api/serviceRequestApi'
import { serviceRequestGatewayApi } from '../api/serviceRequestGatewayApi'
import { serviceRequestTolvApi } from '../api/serviceRequestTolvApi'
import { getDisplayStatus } from '../helpers/status'

// Hoisted above the imports, so that the variable is set before an imported module can read it.
vi.hoisted(() => vi.stubEnv('USE_MOCK_DATA', 'true'))

test('every screen has data in the mock mode', async () => {
  // A request that slips past the mock data fails the test instead of reaching a server.
  vi.stubGlobal('fetch', () => expect.unreachable('Nothing is asked of the network'))
  const { dispatch } = createAppStore()

  const requests = await dispatch(serviceRequestApi.endpoints.getServiceRequests.initiate({})).unwrap()
  const statuses = requests.map(({ currentStatus }) => getDisplayStatus(currentStatus))
  // Of the 124 requests four are completed, which leaves 120 open.
  expect(statuses.filter(status => status === 'open')).toHaveLength(120)
  expect(statuses.filter(status => status === 'closed')).toHaveLength(4)
  expect(new Set(requests.map(({ referenceNumber }) => referenceNumber)).size).toBe(124)
  // The number falls by 11 for each request, from 48213 to 46860, so it keeps its five digits.
  expect(requests.every(({ referenceNumber }) => /^SR-\d{5}-([A-Z]\d){3}$/.test(referenceNumber))).toBe(true)

  // The mock answer doesn't depend on the id, so any text will do.
  const details = { id: 'any', emailId: '' }
  const request = await dispatch(serviceRequestApi.endpoints.getServiceRequest.initiate(details)).unwrap()
  expect(request.messages?.filter(({ description }) => description)).toHaveLength(3)

  const { getLocations } = serviceRequestTolvApi.endpoints
  const locations = await dispatch(getLocations.initiate({ siteId: 'any' })).unwrap()
  const parents = new Set(locations.map(({ parentId }) => parentId))
  // Eleven buildings, 3 + 3 + 3 + 4 = 13 floors and 32 + 32 + 32 + 25 = 121 rooms; level 3 isn't
  // used.
  expect([1, 2, 4].map(level => locations.filter(location => location.level === level).length)).toEqual([
    11, 13, 121,
  ])
  // Holds in both directions: a location with the flag is somebody's parent, and one without it is
  // nobody's.
  expect(locations.every(({ id, hasChildren }) => parents.has(id) === hasChildren)).toBe(true)

  const { getSiteContacts } = siteContactsApi.endpoints
  expect(await dispatch(getSiteContacts.initiate({ search: 'xyz', pageSize: 5 })).unwrap()).toHaveLength(11)

  const { getServiceRequestsSites, getServiceRequestsTypes, getAssetInformation } =
    serviceRequestGatewayApi.endpoints
  const [site] = await dispatch(getServiceRequestsSites.initiate()).unwrap()
  expect(await dispatch(getAssetInformation.initiate('any')).unwrap()).toHaveProperty('siteId', site!.id)
  expect(await dispatch(getServiceRequestsTypes.initiate({ siteId: 'any' })).unwrap()).toHaveLength(2)
})
