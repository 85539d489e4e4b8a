import { useGeoCode } from '@/helpers/hooks/useGeoCode'
import { useLoginStatus } from '@/helpers/hooks/useLoginStatus'
import {
  useGetAcknowledgementsQuery,
  useGetAllLegalDocumentsQuery,
} from '../api/legalDocuments/legalDocumentsApi'
import { checkDocsToAcknowledge } from '../helpers/legalChecks'
import { useHasSession } from './useHasSession'
import { useLanguage } from './useLanguage'

interface Load {
  isFetching: boolean
  data?: unknown
  error?: unknown
}

/** With an answer or a failure in hand a page stays open; asking again happens behind it. */
const isFirstLoad = ({ isFetching, data, error }: Load) => isFetching && !data && !error

/** Acknowledgements that had come are fetched again only because the user has added one. */
const isAwaited = ({ isFetching, error }: Load) => isFetching && !error

/** The legal documents that apply to the signed-in user, and which of them still wait. */
export function useLegalDocAndAcknowledgments() {
  const { isLoggedIn } = useLoginStatus()
  const hasSession = useHasSession()
  const { currentGeoCode: geoCode } = useGeoCode()
  const { currentLanguageCode: languageCode } = useLanguage()
  const documentsQuery = useGetAllLegalDocumentsQuery({ geoCode, languageCode }, { skip: !isLoggedIn })
  const acknowledgementsQuery = useGetAcknowledgementsQuery(undefined, { skip: !isLoggedIn })

  const documents = hasSession ? documentsQuery.data?.documents : undefined
  const acknowledgements = hasSession ? acknowledgementsQuery.data?.acknowledgements : undefined
  return {
    ...checkDocsToAcknowledge({ documents, acknowledgements }),
    legalDocuments: documents,
    acknowledgements,
    isLoading: isFirstLoad(documentsQuery) || isAwaited(acknowledgementsQuery),
  }
}
