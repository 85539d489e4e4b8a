/*
 * Requests the legal documents for the current place and language together with the
 * acknowledgements, and reduces both answers to one boolean.
 */
import { getGeoCodes } from '@/helpers/getGeoCodes'
import type { AppThunk } from '@/store/types'
import { legalDocumentsApi } from '../api/legalDocuments/legalDocumentsApi'

const { getAcknowledgements, getAllLegalDocuments } = legalDocumentsApi.endpoints

/** Loads the legal documents, which every guarded page waits for; resolves with whether that succeeded. */
export const loadLegalDocuments = (): AppThunk<Promise<boolean>> => async (dispatch, getState) => {
  const { geographies, language } = getState().Shared
  const { currentGeoCode: geoCode } = getGeoCodes(geographies)
  const languageCode = language.currentLanguageCode
  // No component stands behind these calls to unsubscribe later, so a subscription would hold the
  // cache entries indefinitely.
  const withoutSubscription = { subscribe: false }
  const answers = await Promise.all([
    dispatch(getAllLegalDocuments.initiate({ geoCode, languageCode }, withoutSubscription)),
    dispatch(getAcknowledgements.initiate(undefined, withoutSubscription)),
  ])
  // A failed query resolves with `isError` instead of rejecting. If one of the two fails, the
  // result is false.
  return answers.every(({ isError }) => !isError)
}
