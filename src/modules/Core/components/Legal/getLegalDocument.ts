/*
 * Picks the id of the document to show for a type and a version, and tells whether it is due for
 * acknowledgement. A pending document takes precedence, but just for the version 'current'.
 * Otherwise the choice is the last listed document of the type or, for acknowledged terms of use
 * on the web, the one acknowledged most recently.
 */
import { toTable } from '@/helpers/toTable'
import { bridge } from '@/native'
import { type LegalDocType, legalDocType, legalDocTypeNamesToCodeMap } from '../../config'
import { checkIfAcknowledgeAfterLegalDocModification } from '../../helpers/legalChecks'
import type { LegalAcknowledgement, LegalDocument } from '../../types/legalDocuments'

interface Selection {
  docsList?: LegalDocument[]
  acknowledgements?: LegalAcknowledgement[]
  type: LegalDocType
  termsOfUseToAcknowledge?: string
  privacyPolicyToAcknowledge?: string
  /**
   * With a value other than 'current' and 'acknowledged', the last listed document is returned and
   * nothing is due.
   */
  version: string
}

/**
 * The wider table type admits names that are not in the map; they give `undefined`, which matches
 * no document.
 */
const codeOf = (type: LegalDocType) => (legalDocTypeNamesToCodeMap as Partial<Record<string, number>>)[type]

function findLastAcknowledged(acknowledgements: LegalAcknowledgement[], code: number | undefined) {
  const ofType = acknowledgements.filter(({ type }) => type.value === code)
  // Of acknowledgements from 2025-02-01 and 2026-02-01, the one from 2026 comes first.
  const newestFirst = ofType.toSorted((a, b) => Date.parse(b.acknowledgedOn) - Date.parse(a.acknowledgedOn))
  return newestFirst[0]?.documentId
}

/** Which version of a document to show, and whether the user still has to acknowledge it. */
export function getLegalDocument({
  docsList = [],
  acknowledgements = [],
  type,
  version,
  ...pending
}: Selection) {
  // On the web the terms of use are never reported as due, even if a pending id is passed in.
  const isWebTermsOfUse = type === legalDocType.TERMS_OF_USE && !bridge.isNative()
  const pendingIds: Partial<Record<string, string>> = toTable({
    [legalDocType.TERMS_OF_USE]: isWebTermsOfUse ? undefined : pending.termsOfUseToAcknowledge,
    [legalDocType.PRIVACY_POLICY]: pending.privacyPolicyToAcknowledge,
  })
  const pendingId = version === 'current' ? pendingIds[type] : undefined
  const code = codeOf(type)
  // Later entries win: of 'first terms' and 'last terms', the second is current.
  const currentId = docsList.findLast(document => document.type.value === code)?.id
  const showsAcknowledged = version === 'acknowledged' && isWebTermsOfUse
  const shownId = showsAcknowledged ? findLastAcknowledged(acknowledgements, code) : currentId
  return {
    documentId: pendingId ?? shownId,
    shouldAcknowledge: pendingId !== undefined,
    isAcknowledgeAfterLegalDocModification:
      pendingId !== undefined && checkIfAcknowledgeAfterLegalDocModification(acknowledgements, type),
  }
}
