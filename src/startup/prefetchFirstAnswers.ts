/*
 * Fills the store with answers before a screen asks for them, sending both requests together and
 * each only if its condition holds.
 */
import { hasRefreshToken } from '@/api/isLoggedIn'
import { geolocationsApi } from '@/modules/Core/api/geolocations/geolocationsApi'
import { legalDocumentsApi } from '@/modules/Core/api/legalDocuments/legalDocumentsApi'
import type { AppStore } from '@/store/types'

const prefetch = { subscribe: false }

/** Prefetches what every first screen needs, in parallel to the user's data. */
export async function prefetchFirstAnswers({ dispatch, getState }: AppStore) {
  // Geographies may already be in the store, and are then not fetched again. A condition that
  // fails puts `false` into `Promise.all`, which accepts it.
  const areGeographiesMissing = getState().Shared.geographies.list.length === 0
  await Promise.all([
    areGeographiesMissing && dispatch(geolocationsApi.endpoints.getGeographies.initiate(undefined, prefetch)),
    hasRefreshToken() &&
      dispatch(legalDocumentsApi.endpoints.getAcknowledgements.initiate(undefined, prefetch)),
  ])
}
