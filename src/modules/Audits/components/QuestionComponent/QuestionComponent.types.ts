/*
 * Defines what the answer inputs share: the numbers that tell question types apart, and the props
 * that each input receives.
 */
import type { Control } from 'react-hook-form'
import type { AuditResponseDraft } from '../../offline/drafts'
import type { AuditQuestion } from '../../types/Audits'

export const QuestionTypes = {
  SingleChoice: 1,
  MultiChoice: 2,
  SingleLineText: 3,
  MultiLineText: 4,
  StarRating: 5,
} as const

export type AnswerControl = Control<AuditResponseDraft>

export interface AnswerInputProps {
  question: AuditQuestion
  control: AnswerControl
  disabled: boolean
}
