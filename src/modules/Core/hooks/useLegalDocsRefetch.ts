import { useGeoCode } from '@/helpers/hooks/useGeoCode'
import { useGetAllLegalDocumentsQuery } from '../api/legalDocuments/legalDocumentsApi'
import { useHasSession } from './useHasSession'
import { useLanguage } from './useLanguage'

const TWELVE_HOURS = 43_200_000

/** Polls for new legal documents while the client is open. */
export function useLegalDocsCheckForUpdates() {
  const { currentGeoCode: geoCode } = useGeoCode()
  const { currentLanguageCode: languageCode } = useLanguage()
  // Not `isLoggedIn`, which is false whenever the access token has expired: that would restart the interval.
  const skip = !useHasSession()
  useGetAllLegalDocumentsQuery({ geoCode, languageCode }, { skip, pollingInterval: TWELVE_HOURS })
}
