import type { FeedbackOption } from '../../types/feedbackOption'
import type { FeedbackFlowStep, OptionStepId } from './flowSteps'

export type Choices = Partial<Record<OptionStepId, string>>
export type OptionLists = Partial<Record<OptionStepId, FeedbackOption[]>>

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
export function getBlanks(steps: FeedbackFlowStep[], lists: OptionLists, choices: Choices): FlowBlank[] {
  const valid: Choices = {}
  const blanks: FlowBlank[] = []
  for (const step of steps) {
    if (!step.getOptions) {
      blanks.push({ step })
      continue
    }
    const { id, narrowedBy } = step
    const wanted = narrowedBy && valid[narrowedBy]
    const options = lists[id]?.filter(option => !wanted || option[narrowedBy] === wanted)
    const chosen = options?.find(option => option.id === choices[id])
    if (chosen) valid[id] = chosen.id
    if (options?.length !== 0) blanks.push({ step, options, chosen })
  }
  return blanks
}

/** What is sent of the sentence. */
export const getChoices = (blanks: FlowBlank[]): Choices =>
  Object.fromEntries(blanks.flatMap(({ step, chosen }) => (chosen ? [[step.id, chosen.id]] : [])))

export const isComplete = (blanks: FlowBlank[]) =>
  blanks.every(({ step, chosen }) => !step.getOptions || chosen)
