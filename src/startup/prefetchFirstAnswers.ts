import { hasRefreshToken } from '@/api/isLoggedIn'
import { geolocationsApi } from '@/modules/Core/api/geolocations/geolocationsApi'
import { legalDocumentsApi } from '@/modules/Core/api/legalDocuments/legalDocumentsApi'
import type { AppStore } from '@/store/types'

const forWhoAsksNext = { subscribe: false }

/** Asks already while the user's data is on its way for what every first screen waits for. */
export async function prefetchFirstAnswers({ dispatch, getState }: AppStore) {
  const areGeographiesMissing = getState().Shared.geographies.list.length === 0
  await Promise.all([
    areGeographiesMissing &&
      dispatch(geolocationsApi.endpoints.getGeographies.initiate(undefined, forWhoAsksNext)),
    hasRefreshToken() &&
      dispatch(legalDocumentsApi.endpoints.getAcknowledgements.initiate(undefined, forWhoAsksNext)),
  ])
}
