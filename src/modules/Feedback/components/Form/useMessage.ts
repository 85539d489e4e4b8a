import { useState } from 'react'
import { useLocation } from 'react-router'
import { useKeptInput } from '@/helpers/hooks/useKeptInput'

interface Message {
  /** The form's initial subject, which names the recipient. */
  addressee: string
  subject: string
  comment: string
  feedbackDate: string
}

/** The form's input. After a failure it is still there, unless the form opens with another subject. */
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
