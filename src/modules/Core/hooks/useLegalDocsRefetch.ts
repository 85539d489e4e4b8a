import { useGeoCode } from '@/helpers/hooks/useGeoCode'
import { useLoginStatus } from '@/helpers/hooks/useLoginStatus'
import { useGetAllLegalDocumentsQuery } from '../api/legalDocuments/legalDocumentsApi'
import { useLanguage } from './useLanguage'

const TWELVE_HOURS = 43_200_000

/** Notices newly published legal documents while the client runs. */
export function useLegalDocsCheckForUpdates() {
  const { isLoggedIn } = useLoginStatus()
  const { currentGeoCode: geoCode } = useGeoCode()
  const { currentLanguageCode: languageCode } = useLanguage()
  useGetAllLegalDocumentsQuery(
    { geoCode, languageCode },
    { skip: !isLoggedIn, pollingInterval: TWELVE_HOURS },
  )
}
