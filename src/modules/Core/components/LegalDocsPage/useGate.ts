/*
 * Combines the list of legal documents with the pending acknowledgements and loads the text to
 * show. The main type depends on the device: terms of use in the phone app, privacy policy on the
 * web.
 */
import { bridge } from '@/native'
import { useGetOneLegalDocumentQuery } from '../../api/legalDocuments/legalDocumentsApi'
import { legalDocType, legalDocTypeNamesToCodeMap } from '../../config'
import { checkIfAcknowledgeAfterLegalDocModification } from '../../helpers/legalChecks'
import { useLegalDocAndAcknowledgments } from '../../hooks/useLegalDocAndAcknowledgments'

/** The document to show, and the ids of those that the user still has to acknowledge. */
export function useGate() {
  const { legalDocuments, isLoading, acknowledgements = [], ...pending } = useLegalDocAndAcknowledgments()
  const mainType = bridge.isNative() ? legalDocType.TERMS_OF_USE : legalDocType.PRIVACY_POLICY
  // Entries can be `undefined`, which is why `isDone` looks for a filled one instead of testing
  // the length. On the web pending terms are left out, so they do not hold the user back.
  const pendingIds = [
    pending.privacyPolicyToAcknowledge,
    bridge.isNative() ? pending.termsOfUseToAcknowledge : undefined,
  ]
  const code = legalDocTypeNamesToCodeMap[mainType]
  // Takes the first document of the type; without one the id is empty and the query is skipped.
  const documentId = legalDocuments?.find(({ type }) => type.value === code)?.id ?? ''
  const document = useGetOneLegalDocumentQuery({ id: documentId }, { skip: !documentId })
  // A repeated fetch counts as loading just while there is no text, so a text on screen is not
  // replaced by the loading page.
  return {
    mainType,
    pendingIds,
    isDone: !isLoading && !pendingIds.some(Boolean),
    isLoading: isLoading || (document.isFetching && !document.currentData),
    hasFailed: document.isError,
    retry: document.refetch,
    html: document.currentData,
    hasChanged: checkIfAcknowledgeAfterLegalDocModification(acknowledgements, mainType),
  }
}
