/*
 * Derives the blanks, the open one and the list still to load from the kept entries on every
 * render. Only a failed request is held in local state. An effect fetches the options of the open
 * step and stores them in the entries, which leads to the next render. Choosing or reopening only
 * writes entries, and the rest follows from them.
 */
import { useEffect, useEffectEvent, useState } from 'react'
import { useAppDispatch } from '@/store/hooks'
import type { FeedbackChoices } from '../../types/feedback'
import type { FeedbackFlowStep, FeedbackOption } from '../../types/feedbackFlow'
import { createLoaders } from './createLoaders'
import { getBlanks, getChoices, type OptionLists } from './getBlanks'

export interface SentenceEntries {
  /** The index in `steps` of the current step. */
  position: number
  /**
   * May hold a choice that no longer fits; `getBlanks` decides which ones count.
   */
  choices: FeedbackChoices
  /**
   * Kept with the choices, so that a restored sentence needs no new requests.
   */
  lists: OptionLists
}

interface KeptSentence {
  entries: Partial<SentenceEntries>
  change: (fields: Partial<SentenceEntries>) => void
}

/** The state of the sentence form. The options of a step are fetched when the user gets there. */
export function useFlowSentence(steps: FeedbackFlowStep[], { entries, change }: KeptSentence) {
  const { position = 0, choices = {}, lists = {} } = entries
  const blanks = getBlanks(steps, lists, choices)
  // Skips steps that have left the sentence. After the service, `position` is 2; if the area has
  // no options, the first blank at or past 2 is the subject, step 3.
  const current = blanks.findIndex(({ step }) => steps.indexOf(step) >= position)
  const currentBlank = blanks[current]
  const stepToLoad =
    currentBlank && !currentBlank.options && !currentBlank.step.noOptions ? currentBlank.step : undefined

  const dispatch = useAppDispatch()
  const [failedStep, setFailedStep] = useState<FeedbackFlowStep>()
  // Reads the latest entries: the user may have changed an earlier choice while the list was loading.
  const keepOptions = useEffectEvent((id: keyof FeedbackChoices, options: FeedbackOption[]) =>
    change({ lists: { ...lists, [id]: options } }),
  )
  useEffect(() => {
    // Stops after a failure, or the effect would ask without end. `retry` clears `failedStep`,
    // which runs the effect again.
    if (!stepToLoad || stepToLoad === failedStep) return
    stepToLoad.getOptions(createLoaders(dispatch)).then(
      options => keepOptions(stepToLoad.id, options),
      () => setFailedStep(stepToLoad),
    )
  }, [stepToLoad, failedStep, dispatch])

  // Turns an index among the blanks into one among the steps, which stays valid when blanks come
  // and go.
  const moveTo = (blank: number) => steps.indexOf(blanks[blank]!.step)
  const hasFailed = stepToLoad !== undefined && stepToLoad === failedStep
  return {
    blanks,
    current,
    isFetching: stepToLoad !== undefined && !hasFailed,
    retry: hasFailed ? () => setFailedStep(undefined) : undefined,
    reopen: (blank: number) => change({ position: moveTo(blank) }),
    choose: (blank: number, value: string) => {
      const answered = { ...choices, [blanks[blank]!.step.id]: value }
      // Passing the answers through `getBlanks` drops what no longer fits: a new service removes
      // an area of the old one.
      change({ position: moveTo(blank) + 1, choices: getChoices(getBlanks(steps, lists, answered)) })
    },
  }
}
