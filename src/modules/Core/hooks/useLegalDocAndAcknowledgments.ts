import { useGeoCode } from '@/helpers/hooks/useGeoCode'
import { useLoginStatus } from '@/helpers/hooks/useLoginStatus'
import {
  useGetAcknowledgementsQuery,
  useGetAllLegalDocumentsQuery,
} from '../api/legalDocuments/legalDocumentsApi'
import { checkDocsToAcknowledge } from '../helpers/legalChecks'
import { useLanguage } from './useLanguage'

/** The legal documents that apply to the signed-in user, and which of them still wait. */
export function useLegalDocAndAcknowledgments() {
  const { isLoggedIn } = useLoginStatus()
  const { currentGeoCode: geoCode } = useGeoCode()
  const { currentLanguageCode: languageCode } = useLanguage()
  const documentsQuery = useGetAllLegalDocumentsQuery({ geoCode, languageCode }, { skip: !isLoggedIn })
  const acknowledgementsQuery = useGetAcknowledgementsQuery(undefined, { skip: !isLoggedIn })

  const documents = isLoggedIn ? documentsQuery.data?.documents : undefined
  const acknowledgements = isLoggedIn ? acknowledgementsQuery.data?.acknowledgements : undefined
  return {
    ...checkDocsToAcknowledge({ documents, acknowledgements }),
    legalDocuments: documents,
    acknowledgements,
    // The acknowledgements are fetched again only when the user has added one; the documents also now and then.
    isLoading: documentsQuery.isLoading || acknowledgementsQuery.isFetching,
  }
}
