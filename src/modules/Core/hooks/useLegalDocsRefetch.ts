import { useGeoCode } from '@/helpers/hooks/useGeoCode'
import { useGetAllLegalDocumentsQuery } from '../api/legalDocuments/legalDocumentsApi'
import { useHasSession } from './useHasSession'
import { useLanguage } from './useLanguage'

const TWELVE_HOURS = 43_200_000

/** Notices newly published legal documents while the client runs. */
export function useLegalDocsCheckForUpdates() {
  const { currentGeoCode: geoCode } = useGeoCode()
  const { currentLanguageCode: languageCode } = useLanguage()
  // An access token lasts an hour; a pause at its end would start the twelve hours anew.
  const skip = !useHasSession()
  useGetAllLegalDocumentsQuery({ geoCode, languageCode }, { skip, pollingInterval: TWELVE_HOURS })
}
