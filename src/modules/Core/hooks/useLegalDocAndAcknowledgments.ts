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

/** Only the first load hides the pages; a refetch happens in the background. */
const isFirstLoad = ({ isFetching, data, error }: Load) => isFetching && !data && !error

/** Acknowledgements are only refetched after the user has added one, so the pages wait for them. */
const isAwaited = ({ isFetching, error }: Load) => isFetching && !error

/** The legal documents for the signed-in user, and the ids of those still to be acknowledged. */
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
