/*
 * Shows one legal document, chosen by the type and version in the path, and asks for its
 * acknowledgement where that is due. getLegalDocument makes the selection from the list of
 * documents and the user's acknowledgements; its id then drives the query for the text. Until
 * there is a text, the user sees a loading page, a separate error page if the acknowledgement is
 * due, or the usual frame with a retry.
 */
import { useNavigate } from 'react-router'
import { TermsAndConditionsIllustration } from '@/assets/illustrations/TermsAndConditionsIllustration'
import { Button } from '@/components/atoms/Button/Button'
import { DataNotLoaded } from '@/components/molecules/DataNotLoaded/DataNotLoaded'
import { LoadingPage } from '@/components/molecules/LoadingPage/LoadingPage'
import { SendingFailed } from '@/components/molecules/SendingFailed/SendingFailed'
import { IllustratedPage } from '@/components/templates/IllustratedPage/IllustratedPage'
import { updateRelativePathUrl } from '@/helpers/misc/urls'
import { usePathParams } from '@/helpers/routing/RouteSwitch'
import { watchCaller } from '@/helpers/watchCaller'
import { useAppDispatch } from '@/store/hooks'
import { legalDocumentsApi, useGetOneLegalDocumentQuery } from '../../api/legalDocuments/legalDocumentsApi'
import { type LegalDocType, pagePaths } from '../../config'
import { getLegalDocLabel } from '../../helpers/legalChecks'
import { useAcknowledge } from '../../hooks/useAcknowledge'
import { useCoreTranslation } from '../../hooks/useCoreTranslation'
import { useLegalDocAndAcknowledgments } from '../../hooks/useLegalDocAndAcknowledgments'
import { SessionUnavailable } from '../PrivateRoute/SessionUnavailable'
import { ChangedNotice } from './ChangedNotice'
import { getLegalDocument } from './getLegalDocument'
import { LegalDocument } from './LegalDocument'

export default function LegalDocPage() {
  const label = useCoreTranslation('LegalDocPage')
  const navigate = useNavigate()
  const dispatch = useAppDispatch()
  const { document_type: type, version } = usePathParams<'document_type' | 'version'>()
  const { legalDocuments, isLoading, ...legal } = useLegalDocAndAcknowledgments()
  const selection = getLegalDocument({
    ...legal,
    docsList: legalDocuments,
    type: type as LegalDocType,
    version,
  })
  const { documentId = '', shouldAcknowledge } = selection
  // An empty id means that no document is selected, so nothing is requested.
  const document = useGetOneLegalDocumentQuery({ id: documentId }, { skip: !documentId })
  const { acknowledgeAll, hasFailed, dismissFailure } = useAcknowledge()
  const title = getLegalDocLabel(type, label)

  // currentData belongs to the current id, unlike data, which would still hold the previous
  // document under the new title. A refetch of a document that is already shown doesn't bring back
  // the loading page.
  if (!document.currentData && (document.isFetching || isLoading)) return <LoadingPage />
  // Until the document is acknowledged, all pages redirect here, even the one with the logout button.
  if (!document.currentData && shouldAcknowledge) return <SessionUnavailable onRetry={document.refetch} />

  async function acknowledge() {
    const caller = watchCaller()
    // The check comes after the wait, so a user who has left the page meanwhile isn't pulled to
    // the home page. On a failure the page stays and shows SendingFailed.
    if ((await acknowledgeAll([documentId])) && caller.isOnPage()) navigate(pagePaths.Home, { replace: true })
  }
  return (
    <IllustratedPage
      title={title}
      hideAccountWidget={shouldAcknowledge}
      illustration={<TermsAndConditionsIllustration />}
      actions={shouldAcknowledge && <Button onClick={acknowledge}>{label('Acknowledge')}</Button>}
    >
      {selection.isAcknowledgeAfterLegalDocModification && <ChangedNotice documentLabel={title} />}
      {hasFailed && <SendingFailed onDismiss={dismissFailure} />}
      {document.currentData ? (
        <LegalDocument title={title} html={updateRelativePathUrl(document.currentData)} />
      ) : (
        <DataNotLoaded onRetry={() => dispatch(legalDocumentsApi.util.invalidateTags(['legalDocs']))} />
      )}
    </IllustratedPage>
  )
}
