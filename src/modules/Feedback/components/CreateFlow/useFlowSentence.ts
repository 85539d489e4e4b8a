import { useEffect, useEffectEvent, useState } from 'react'
import { useAppDispatch } from '@/store/hooks'
import type { FeedbackOption } from '../../types/feedbackOption'
import type { FeedbackFlowStep, OptionStepId } from './flowSteps'
import { type Choices, getBlanks, getChoices, type OptionLists } from './getBlanks'

export interface SentenceEntries {
  /** The place in the table of the step that is being answered. */
  position: number
  choices: Choices
  lists: OptionLists
}

interface KeptSentence {
  entries: Partial<SentenceEntries>
  change: (fields: Partial<SentenceEntries>) => void
}

/** The sentence as far as it is filled; the options of a step are fetched when the user comes to it. */
export function useFlowSentence(steps: FeedbackFlowStep[], { entries, change }: KeptSentence) {
  const { position = 0, choices = {}, lists = {} } = entries
  const blanks = getBlanks(steps, lists, choices)
  const current = blanks.findIndex(({ step }) => steps.indexOf(step) >= position)
  const missing = blanks[current]?.options ? undefined : blanks[current]?.step

  const dispatch = useAppDispatch()
  const [failedStep, setFailedStep] = useState<OptionStepId>()
  // The user may have changed an earlier answer while the list was on its way.
  const keepOptions = useEffectEvent((id: OptionStepId, options: FeedbackOption[]) =>
    change({ lists: { ...lists, [id]: options } }),
  )
  useEffect(() => {
    if (!missing?.getOptions || missing.id === failedStep) return
    const { id, getOptions } = missing
    dispatch(getOptions()).then(options => (options ? keepOptions(id, options) : setFailedStep(id)))
  }, [missing, failedStep, dispatch])

  const moveTo = (blank: number) => steps.indexOf(blanks[blank]!.step)
  const hasFailed = missing !== undefined && missing.id === failedStep
  return {
    blanks,
    current,
    isFetching: Boolean(missing?.getOptions) && !hasFailed,
    retry: hasFailed ? () => setFailedStep(undefined) : undefined,
    reopen: (blank: number) => change({ position: moveTo(blank) }),
    choose: (blank: number, value: string) => {
      const answered = { ...choices, [blanks[blank]!.step.id]: value }
      change({ position: moveTo(blank) + 1, choices: getChoices(getBlanks(steps, lists, answered)) })
    },
  }
}
