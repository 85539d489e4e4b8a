import { LOCAL_STORAGE_KEYS } from '@/config/constants'
import { geolocationsApi } from '@/modules/Core/api/geolocations/geolocationsApi'
import { legalDocumentsApi } from '@/modules/Core/api/legalDocuments/legalDocumentsApi'
import type { AppStore } from '@/store/types'

const forWhoAsksNext = { subscribe: false }

/** Asks already while the user's data is on its way for what every first screen waits for. */
export function prefetchFirstAnswers({ dispatch, getState }: AppStore) {
  if (getState().Shared.geographies.list.length === 0)
    void dispatch(geolocationsApi.endpoints.getGeographies.initiate(undefined, forWhoAsksNext))
  if (localStorage.getItem(LOCAL_STORAGE_KEYS.REFRESH_TOKEN))
    void dispatch(legalDocumentsApi.endpoints.getAcknowledgements.initiate(undefined, forWhoAsksNext))
}
