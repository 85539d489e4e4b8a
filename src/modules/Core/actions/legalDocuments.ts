import { getGeoCodes } from '@/helpers/getGeoCodes'
import type { AppThunk } from '@/store/types'
import { legalDocumentsApi } from '../api/legalDocuments/legalDocumentsApi'

const { getAllLegalDocuments } = legalDocumentsApi.endpoints

/** Asks for what every guarded page waits for, beside the rest of the user's data. */
export const askForLegalDocuments = (): AppThunk => (dispatch, getState) => {
  const { geographies, language } = getState().Shared
  const { currentGeoCode: geoCode } = getGeoCodes(geographies)
  const languageCode = language.currentLanguageCode
  void dispatch(getAllLegalDocuments.initiate({ geoCode, languageCode }, { subscribe: false }))
}
