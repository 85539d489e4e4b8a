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
  /** The page is on screen already. */
  isOpen: boolean
  /** A form there holds what the user has not sent. */
  isTyping: boolean
  pathname: string
  isNative: boolean
  isLoggedIn: boolean
  isGuest: boolean
  /** How the renewal of the session goes; "unanswered" means that the server could not decide. */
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
  // What a user types there must not go, and the page's own requests renew the session too.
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

/** What stands between the user and a guarded page; the first rule that applies decides. */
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
