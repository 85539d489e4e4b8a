import { readItems } from '@/helpers/readItems'
import type { FeedbackChoices } from '../../types/feedback'
import type { FeedbackFlowStep, FeedbackOption } from '../../types/feedbackFlow'

export type OptionLists = Partial<Record<keyof FeedbackChoices, FeedbackOption[]>>

interface FlowBlank {
  step: FeedbackFlowStep
  /** What can be chosen; undefined until the list is here. */
  options?: FeedbackOption[]
  chosen?: FeedbackOption
}

/**
 * The blanks of the sentence. A step that has nothing to offer has none, and a choice counts only while it is on
 * offer, also for the steps that depend on it.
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
    // The same area may belong to several services, and the same subject to several areas.
    const options = all && readItems(filter ? filter(valid, all) : all)
    const chosen = options?.find(option => option.id === choices[id])
    if (chosen) valid[id] = chosen.id
    if (options?.length !== 0) blanks.push({ step, options, chosen })
  }
  return blanks
}

/** What is sent of the sentence. */
export const getChoices = (blanks: FlowBlank[]): FeedbackChoices =>
  Object.fromEntries(blanks.flatMap(({ step, chosen }) => (chosen ? [[step.id, chosen.id]] : [])))

export const isComplete = (blanks: FlowBlank[]) =>
  blanks.every(({ step, chosen }) => step.noOptions || chosen)
