/*
 * Checks the `lumora` variant of the facilities API against a simulated gateway. One test follows
 * a facility from the list to its details request, the other feeds in a faulty list and looks at
 * what is left of it. The gateway is reset and the user signed in before each test, so recorded
 * calls and added faults don't carry over.
 */
import '@/api/testing/device'
import { addFault, callsOf, resetGateway } from '@/api/testing/gateway'
import { signIn } from '@/api/testing/signIn'
import { beforeEach, expect, test, vi } from 'vitest'
import { createAppStore } from '@/store/createAppStore'
import { RIVERSIDE } from '../../../../gateway/data/sites.ts'
import { facilitiesApi } from './api'

// Hoisted above the imports, so that modules which read the brand while they load already find
// this one.
vi.hoisted(() => vi.stubEnv('APP_NAME', 'Lumora'))

const { getFacilitiesList, getFacilityDetails } = facilitiesApi.endpoints
const site = { siteId: RIVERSIDE.id }

beforeEach(async () => {
  resetGateway()
  await signIn()
})

test('the brand on the main API asks for a facility by a parameter', async () => {
  const { dispatch } = createAppStore()
  const { facilities } = await dispatch(getFacilitiesList.initiate(site)).unwrap()
  // The tuple type merely tells the compiler that there is a first facility; an empty list would
  // still fail here.
  const [{ id: facilityId, title }] = facilities as [(typeof facilities)[number]]
  const facility = await dispatch(getFacilityDetails.initiate({ facilityId })).unwrap()
  expect(facility.title).toBe(title)
  expect((await callsOf('GET /v2/facility'))[0]!.query.id).toEqual([facilityId])
})

test('screens never meet what a facility lacks, nor one facility twice', async () => {
  // Four entries become two: the later "cafe" replaces the earlier one, and the entry with a null
  // id is dropped.
  const received = [
    { id: 'cafe', title: 'Old name' },
    { id: null, title: 'Nowhere' },
    {
      id: 'cafe',
      title: 'Café',
      images: null,
      externalUrl: 'cafe.example:8080/menu',
      openingHours: [{ day: null, openTime: '08:00' }, { day: [null, 'Monday'] }],
    },
    { id: 'caterer', externalUrl: 'mailto:lunch@host.example' },
  ]
  await addFault({ call: 'GET /v2/facility/list', status: 200, body: { facilities: received } })
  const { facilities } = await createAppStore().dispatch(getFacilitiesList.initiate(site)).unwrap()
  expect(facilities).toMatchObject([
    {
      id: 'cafe',
      title: 'Café',
      email: '',
      images: [],
      externalUrl: 'https://cafe.example:8080/menu',
      openingHours: [{ day: [], closeTime: '' }, { day: ['Monday'] }],
    },
    { externalUrl: 'mailto:lunch@host.example' },
  ])
})
