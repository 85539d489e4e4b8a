/*
 * Checks that the mock mode serves the list and a single facility, whatever ids are asked for.
 */
import '@/api/testing/device'
import { expect, test, vi } from 'vitest'
import { createAppStore } from '@/store/createAppStore'
import { facilitiesApi } from '../api/api'

// Set before the imports run, for modules that read the flag while they load.
vi.hoisted(() => vi.stubEnv('USE_MOCK_DATA', 'true'))

test('the mock mode has facilities, and the picture of the one whose page is open', async () => {
  const { dispatch, getState } = createAppStore()
  const { getFacilitiesList, getFacilityDetails } = facilitiesApi.endpoints
  const { facilities } = await dispatch(getFacilitiesList.initiate({ siteId: 'any' })).unwrap()
  expect(facilities).toHaveLength(12)
  expect(facilities.filter(({ externalUrl }) => externalUrl)).toHaveLength(4)

  // The request and the selector need the same argument to meet in one cache entry.
  const facility = { facilityId: 'any' }
  // The picture is added after the answer, so the test polls the cache instead of reading it once.
  await dispatch(getFacilityDetails.initiate(facility))
  await expect
    .poll(() => getFacilityDetails.select(facility)(getState()).data?.imageInfo?.alt)
    .toBe('Coffee Corner')
})
