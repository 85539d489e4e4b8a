import { useState } from 'react'
import { useLocation } from 'react-router'
import { useKeptInput } from '@/helpers/hooks/useKeptInput'

interface Message {
  /** The subject that the form opened with: whoever is written to. */
  addressee: string
  subject: string
  comment: string
  feedbackDate: string
}

/**
 * What is typed into the form of this page. After a failed sending it is there again, except in a form that opens
 * with another subject.
 */
export function useMessage(siteId: string, addressee = '') {
  const { pathname } = useLocation()
  const input = useKeptInput<Message>(pathname, siteId)
  const [openedAt] = useState(() => new Date().toISOString())

  const isForAnother = addressee !== '' && addressee !== input.entries.addressee
  const empty: Message = { addressee, subject: addressee, comment: '', feedbackDate: openedAt }
  const message = isForAnother ? empty : { ...empty, ...input.entries }

  const change = (fields: Partial<Message>) => input.change({ ...message, ...fields })
  return { input, message, change }
}
