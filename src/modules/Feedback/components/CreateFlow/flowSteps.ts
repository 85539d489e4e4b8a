import { sitesApi } from '@/modules/Sites/frontDoor'
import type { AppThunk } from '@/store/types'
import { feedbackListsApi } from '../../api/feedbackListsApi'
import type { FeedbackOption } from '../../types/feedbackOption'

export type OptionStepId = 'feedbackTypeId' | 'serviceTypeId' | 'areaTypeId' | 'subjectTypeId' | 'siteId'

interface OptionStep {
  /** Also the field in which the choice is sent. */
  id: OptionStepId
  /** The text before the blank. */
  prefix: string
  /** Asks the gateway, on every call; undefined when it did not answer. */
  getOptions: () => AppThunk<Promise<FeedbackOption[] | undefined>>
  /** The earlier step on whose choice the options depend: they name it in a field of this name. */
  narrowedBy?: 'serviceTypeId' | 'areaTypeId'
}

interface DateStep {
  id: 'date'
  prefix: string
  getOptions?: never
}

/** One blank of the sentence. */
export type FeedbackFlowStep = OptionStep | DateStep

const { getFeedbackTypes, getServiceTypes, getAreaTypes, getSubjectTypes } = feedbackListsApi.endpoints
const fresh = { forceRefetch: true, subscribe: false }

const ask =
  (endpoint: typeof getFeedbackTypes): OptionStep['getOptions'] =>
  () =>
  async dispatch => {
    const { data, isSuccess } = await dispatch(endpoint.initiate(undefined, fresh))
    return isSuccess ? data : undefined
  }

const askSites: OptionStep['getOptions'] = () => async dispatch => {
  const { data, isSuccess } = await dispatch(
    sitesApi.endpoints.getSites.initiate({ useErrorBoundary: false }, fresh),
  )
  return isSuccess ? data.toSorted((a, b) => (a.name < b.name ? -1 : Number(a.name > b.name))) : undefined
}

/** "I would like to provide a {0} in regards to {1} & {2} & {3} at {4} on the {5}" */
export const flowSteps: FeedbackFlowStep[] = [
  { id: 'feedbackTypeId', prefix: 'Ref: I would like to provide a', getOptions: ask(getFeedbackTypes) },
  { id: 'serviceTypeId', prefix: 'Ref: in regards to', getOptions: ask(getServiceTypes) },
  { id: 'areaTypeId', prefix: 'Ref: &', getOptions: ask(getAreaTypes), narrowedBy: 'serviceTypeId' },
  { id: 'subjectTypeId', prefix: 'Ref: &', getOptions: ask(getSubjectTypes), narrowedBy: 'areaTypeId' },
  { id: 'siteId', prefix: 'Ref: at', getOptions: askSites },
  { id: 'date', prefix: 'Ref: on the' },
]
