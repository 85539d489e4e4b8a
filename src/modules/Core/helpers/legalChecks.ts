/*
 * Compares legal documents with the user's acknowledgements, and finds labels for document types.
 * Type names are mapped to codes, which are matched against the type value of a document or
 * acknowledgement. Pending documents are then decided by id, while the check for an earlier
 * acknowledgement looks at the type alone.
 */
import { toTable } from '@/helpers/toTable'
import { type LegalDocType, legalDocType, legalDocTypeNamesToCodeMap } from '../config'
import type { LegalAcknowledgement, LegalDocument } from '../types/legalDocuments'

type CodedType = keyof typeof legalDocTypeNamesToCodeMap

/** The first document of each type, if the user still has to acknowledge it; none until both lists have loaded. */
export function checkDocsToAcknowledge({
  documents,
  acknowledgements,
}: {
  documents?: LegalDocument[]
  acknowledgements?: LegalAcknowledgement[]
}) {
  function pendingId(type: CodedType) {
    const id = documents?.find(document => document.type.value === legalDocTypeNamesToCodeMap[type])?.id
    // An empty list makes `every` true, so a user without acknowledgements gets the id. A list
    // that is still loading gives undefined, and nothing is pending.
    const isPending = acknowledgements?.every(({ documentId }) => documentId !== id)
    return isPending ? id : undefined
  }
  return {
    termsOfUseToAcknowledge: pendingId('terms_of_use'),
    privacyPolicyToAcknowledge: pendingId('privacy_policy'),
    termsOfSaleToAcknowledge: pendingId('terms_of_sales'),
  }
}

/** Whether the user had acknowledged an earlier version of the document. */
export const checkIfAcknowledgeAfterLegalDocModification = (
  acknowledgements: LegalAcknowledgement[],
  type: LegalDocType,
) =>
  (type === legalDocType.TERMS_OF_USE || type === legalDocType.PRIVACY_POLICY) &&
  acknowledgements.some(acknowledgement => acknowledgement.type.value === legalDocTypeNamesToCodeMap[type])

const labelKeys: Record<string, string> = toTable({
  terms_of_use: 'TermsOfUse',
  privacy_policy: 'PrivacyPolicy',
  terms_of_sales: 'TermsOfSale',
  imprint: 'Imprint',
  geolocation: 'Geolocation',
})

export function getLegalDocLabel(type: string, label: (key: string) => string) {
  // An unknown type gives an empty string, without a call of `label`.
  const key = labelKeys[type]
  return key ? label(key) : ''
}
