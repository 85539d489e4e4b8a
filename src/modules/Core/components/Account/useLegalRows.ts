import { useEffect } from 'react'
import { keepValue, readKeptValue } from '@/helpers/keptValue'
import { legalDocTypeNamesToCodeMap } from '../../config'
import { useLegalDocAndAcknowledgments } from '../../hooks/useLegalDocAndAcknowledgments'

const STORE = 'legal_rows'

interface LegalRows {
  hasImprint: boolean
  hasAcknowledgedTermsOfSale: boolean
}

const hasType = (records: { type: { value?: number } }[] | undefined, code: number) =>
  records?.some(({ type }) => type.value === code)

/**
 * Which legal documents have a row only for some users. Until these are known it is as at the last visit, so that the
 * rows and buttons below don't move away under the finger.
 */
export function useLegalRows(): LegalRows {
  const { legalDocuments, acknowledgements } = useLegalDocAndAcknowledgments()
  const kept = readKeptValue(STORE) as LegalRows | null
  const hasImprint = hasType(legalDocuments, legalDocTypeNamesToCodeMap.imprint) ?? kept?.hasImprint ?? false
  const hasAcknowledgedTermsOfSale =
    hasType(acknowledgements, legalDocTypeNamesToCodeMap.terms_of_sales) ??
    kept?.hasAcknowledgedTermsOfSale ??
    false

  useEffect(() => {
    keepValue(STORE, { hasImprint, hasAcknowledgedTermsOfSale })
  }, [hasImprint, hasAcknowledgedTermsOfSale])
  return { hasImprint, hasAcknowledgedTermsOfSale }
}
