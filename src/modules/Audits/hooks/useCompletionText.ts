/*
 * Joins the completion label with the date on which the answer was submitted, or with today's if
 * there is none.
 */
import { useState } from 'react'
import { formatDate } from '@/helpers/dateTime'
import type { Label } from '@/helpers/hooks/useLabel'
import { useLanguage } from '@/modules/Core/hooks/useLanguage'
import type { AuditSurvey } from '../types/Audits'

export function useCompletionText({ response }: AuditSurvey, label: Label) {
  const { currentLanguageCode } = useLanguage()
  // Kept in state, so the date stays the same when the component renders again after midnight.
  const [today] = useState(() => new Date())
  return `${label('Ref: form complete')} ${formatDate(response?.submitDate || today, currentLanguageCode)}`
}
