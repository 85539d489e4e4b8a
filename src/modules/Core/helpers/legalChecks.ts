import { toTable } from '@/helpers/toTable'
import { type LegalDocType, legalDocType, legalDocTypeNamesToCodeMap } from '../config'
import type { LegalAcknowledgement, LegalDocument } from '../types/legalDocuments'

type CodedType = keyof typeof legalDocTypeNamesToCodeMap

const isAcknowledged = (document: LegalDocument, acknowledgements: LegalAcknowledgement[]) =>
  acknowledgements.some(({ documentId }) => documentId === document.id)

/** The document of a type that the user still has to acknowledge. */
export const findPendingDocument = (
  type: CodedType,
  documents: LegalDocument[] = [],
  acknowledgements?: LegalAcknowledgement[],
) =>
  acknowledgements &&
  documents.find(
    document =>
      document.type.value === legalDocTypeNamesToCodeMap[type] && !isAcknowledged(document, acknowledgements),
  )

/** The documents that the user has to acknowledge; none until both lists have loaded. */
export function checkDocsToAcknowledge({
  documents,
  acknowledgements,
}: {
  documents?: LegalDocument[]
  acknowledgements?: LegalAcknowledgement[]
}) {
  const pendingId = (type: CodedType) => findPendingDocument(type, documents, acknowledgements)?.id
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
  const key = labelKeys[type]
  return key ? label(key) : ''
}
