/*
 * Holds the user on the legal documents until nothing is pending, then sends them on to the page
 * they came from. `useGate` supplies the state and the text, and `useAcknowledge` sends the
 * acknowledgements. On the web an introduction comes first, and the full text replaces it on
 * request; the phone app starts with the full text. Neither path navigates after sending: the
 * redirect happens when the gate reports that it is done.
 */
import { useState } from 'react'
import { Navigate, type To, useLocation, useNavigate } from 'react-router'
import { TermsAndConditionsIllustration } from '@/assets/illustrations/TermsAndConditionsIllustration'
import { LoadingPage } from '@/components/molecules/LoadingPage/LoadingPage'
import { SendingFailed } from '@/components/molecules/SendingFailed/SendingFailed'
import { IllustratedPage } from '@/components/templates/IllustratedPage/IllustratedPage'
import { NoticePage } from '@/components/templates/NoticePage/NoticePage'
import { useTrackPageView } from '@/helpers/hooks/Analytics/useTrackPageView'
import { useLoginStatus } from '@/helpers/hooks/useLoginStatus'
import { bridge } from '@/native'
import { useAppDispatch } from '@/store/hooks'
import { logout } from '../../actions/logout'
import { pagePaths } from '../../config'
import { getLegalDocLabel } from '../../helpers/legalChecks'
import { useAcknowledge } from '../../hooks/useAcknowledge'
import { useCoreTranslation } from '../../hooks/useCoreTranslation'
import { ChangedNotice } from '../Legal/ChangedNotice'
import { LegalDocument } from '../Legal/LegalDocument'
import { SessionUnavailable } from '../PrivateRoute/SessionUnavailable'
import { AcknowledgeActions } from './AcknowledgeActions'
import { PrivacyPolicyIntroductionPage } from './PrivacyPolicyIntroductionPage'
import { useGate } from './useGate'

/**
 * A way out for a user who cannot continue because there is no text to acknowledge: the one action
 * is to log out.
 */
function NoDocuments() {
  const label = useCoreTranslation('LegalDocsPage')
  const dispatch = useAppDispatch()
  const navigate = useNavigate()
  async function leave() {
    // If the logout does not report success, the user stays on this notice and can try again.
    if (await dispatch(logout())) navigate(pagePaths.Home)
  }
  return (
    <NoticePage
      withNavBar={false}
      title={label('Ref: No legal docs available - notice title')}
      content={label('Ref: No legal docs available - notice body')}
      actions={[{ label: label('logout', { textTransform: 'capitalize' }), action: leave }]}
    />
  )
}

/** Shown before all other pages until the user has acknowledged the terms of use and the privacy policy. */
export default function LegalDocsPage() {
  const label = useCoreTranslation('LegalDocsPage')
  // Whoever redirects here can pass the wanted page as `from` in the location state. Without a
  // state, for example when the address was opened directly, the target is the home page.
  const { from = pagePaths.Home } = (useLocation().state ?? {}) as { from?: To }
  const { isLoggedIn } = useLoginStatus()
  const gate = useGate()
  const { acknowledgeAll, ...acknowledgement } = useAcknowledge()
  // Read once, on mounting. The introduction sets it to `false` to open the full text, and nothing
  // here sets it back.
  const [isIntroduction, setIsIntroduction] = useState(!bridge.isNative())
  // The page view waits until loading has ended.
  useTrackPageView({ isGlobal: false, skip: gate.isLoading })

  if (!isLoggedIn) return <Navigate to={pagePaths.Home} replace />
  // Comes before the checks for failure and for a missing text, because neither matters when
  // nothing is pending. `replace` keeps this page out of the history, so going back does not lead
  // here again.
  if (gate.isDone) return <Navigate to={from} replace />
  if (gate.isLoading) return <LoadingPage />
  // Must precede the next check: a failed request may leave the text undefined as well, and would
  // then pass for a lack of documents.
  if (gate.hasFailed) return <SessionUnavailable onRetry={gate.retry} />
  // Loading is over and nothing has failed, so an undefined text means that no document of the
  // main type was found to load.
  if (gate.html === undefined) return <NoDocuments />

  // Sends all pending ids together, whichever of the two pages the user continues from.
  const acknowledge = () => acknowledgeAll(gate.pendingIds)
  if (isIntroduction) {
    return (
      <PrivacyPolicyIntroductionPage
        acknowledge={acknowledge}
        showLegalDocsPage={() => setIsIntroduction(false)}
        {...acknowledgement}
      />
    )
  }
  const title = getLegalDocLabel(gate.mainType, label)
  return (
    <IllustratedPage
      title={title}
      hasBackLink={false}
      hideAccountWidget
      hideNotificationsWidget={!gate.hasChanged}
      illustration={<TermsAndConditionsIllustration />}
      actions={<AcknowledgeActions acknowledge={acknowledge} />}
    >
      {gate.hasChanged && <ChangedNotice documentLabel={title} />}
      {acknowledgement.hasFailed && <SendingFailed onDismiss={acknowledgement.dismissFailure} />}
      <LegalDocument title={title} html={gate.html} />
    </IllustratedPage>
  )
}
