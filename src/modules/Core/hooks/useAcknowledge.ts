import { useState } from 'react'
import { useAcknowledgeLegalDocMutation } from '../api/legalDocuments/legalDocumentsApi'

/** Acknowledges documents one after the other, until one fails. Resolves with whether all have succeeded. */
export function useAcknowledge() {
  const [acknowledge] = useAcknowledgeLegalDocMutation()
  const [hasFailed, setHasFailed] = useState(false)

  async function acknowledgeAll(documentIds: (string | undefined)[]) {
    setHasFailed(false)
    for (const documentId of documentIds) {
      if (!documentId) continue
      const { error } = await acknowledge({ documentId })
      if (!error) continue
      setHasFailed(true)
      return false
    }
    return true
  }
  return { acknowledgeAll, hasFailed, dismissFailure: () => setHasFailed(false) }
}
