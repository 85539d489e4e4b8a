import { generatePath } from 'react-router'
import {
  getGuestRestrictedRoutes,
  legalDocType,
  pagePaths,
  pagePathsAvailableWithoutContract,
  pagePathsAvailableWithoutSiteContext,
} from '../../config'

export interface AccessFacts {
  /** The part of the path that the guarded route matched. */
  match: string
  /** Whether the page is already on screen. */
  isOpen: boolean
  /** Whether a form on the page has unsent input. */
  isTyping: boolean
  pathname: string
  isNative: boolean
  isLoggedIn: boolean
  isGuest: boolean
  /** The state of the token refresh; "unanswered" means that the server gave no decision. */
  renewal: 'none' | 'running' | 'unanswered'
  userContext: 'loading' | 'loaded' | 'failed' | 'unknown'
  isLoadingLegalDocuments: boolean
  termsOfUseToAcknowledge?: string
  privacyPolicyToAcknowledge?: string
  contractId?: string
  shouldSelectSiteContext: boolean
}

export type Access = 'wait' | 'loadUserContext' | 'sayUnavailable' | 'show' | { redirectTo: string }

const currentDocument = (type: string) =>
  generatePath(pagePaths.LegalDoc, { document_type: type, version: 'current' })

function decideSession({ isOpen, isLoggedIn, renewal, userContext }: AccessFacts): Access | undefined {
  if (userContext === 'loading') return 'wait'
  if (!isLoggedIn && renewal === 'none') return { redirectTo: pagePaths.Login }
  // An open page keeps the user's input, and its own requests refresh the token as well.
  if (isOpen && !isLoggedIn) return 'show'
  if (renewal === 'running' && !isOpen && !isLoggedIn) return 'wait'
  if (renewal === 'unanswered') return 'sayUnavailable'
  return userContext === 'unknown' ? 'loadUserContext' : undefined
}

function decideLegal(facts: AccessFacts): Access | undefined {
  const { isNative, termsOfUseToAcknowledge, privacyPolicyToAcknowledge } = facts
  if (termsOfUseToAcknowledge && privacyPolicyToAcknowledge) return { redirectTo: '/access/legal' }
  if (isNative && termsOfUseToAcknowledge) return { redirectTo: currentDocument(legalDocType.TERMS_OF_USE) }
  if (privacyPolicyToAcknowledge) return { redirectTo: currentDocument(legalDocType.PRIVACY_POLICY) }
  return undefined
}

function decideSetup({ match, contractId, userContext, shouldSelectSiteContext }: AccessFacts): Access {
  if (!contractId && !pagePathsAvailableWithoutContract.includes(match)) {
    return userContext === 'failed' ? 'sayUnavailable' : { redirectTo: pagePaths.Onboarding }
  }
  if (shouldSelectSiteContext && !pagePathsAvailableWithoutSiteContext.includes(match)) {
    return { redirectTo: pagePaths.Sites }
  }
  return 'show'
}

/** Decides whether to show a guarded page. The first rule that applies counts. */
export function decideAccess(facts: AccessFacts): Access {
  const session = decideSession(facts)
  if (session) return session
  if (facts.isOpen && facts.isTyping) return 'show'
  if (facts.isLoadingLegalDocuments && !facts.isOpen) return 'wait'
  if (facts.isGuest && getGuestRestrictedRoutes().includes(facts.pathname)) {
    return { redirectTo: pagePaths.GuestRegistration }
  }
  if (facts.match === '/legal') return 'show'
  return decideLegal(facts) ?? decideSetup(facts)
}
