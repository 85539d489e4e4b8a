import { readItems } from '@/helpers/readItems'
import type { FeedbackChoices } from '../../types/feedback'
import type { FeedbackFlowStep, FeedbackOption } from '../../types/feedbackFlow'

export type OptionLists = Partial<Record<keyof FeedbackChoices, FeedbackOption[]>>

interface FlowBlank {
  step: FeedbackFlowStep
  /** Undefined while the list loads. */
  options?: FeedbackOption[]
  chosen?: FeedbackOption
}

/**
 * The blanks of the sentence. A step without options gets none. A choice only counts while it is among the
 * options, which may depend on earlier choices.
 */
export function getBlanks(steps: FeedbackFlowStep[], lists: OptionLists, choices: FeedbackChoices) {
  const valid: FeedbackChoices = {}
  const blanks: FlowBlank[] = []
  for (const step of steps) {
    if (step.noOptions) {
      blanks.push({ step })
      continue
    }
    const { id, filter } = step
    const all = lists[id]
    // Areas are listed once for each of their services, subjects for each area; `readItems` removes
    // duplicates.
    const options = all && readItems(filter ? filter(valid, all) : all)
    const chosen = options?.find(option => option.id === choices[id])
    if (chosen) valid[id] = chosen.id
    if (options?.length !== 0) blanks.push({ step, options, chosen })
  }
  return blanks
}

/** The ids to send. */
export const getChoices = (blanks: FlowBlank[]): FeedbackChoices =>
  Object.fromEntries(blanks.flatMap(({ step, chosen }) => (chosen ? [[step.id, chosen.id]] : [])))

export const isComplete = (blanks: FlowBlank[]) =>
  blanks.every(({ step, chosen }) => step.noOptions || chosen)
