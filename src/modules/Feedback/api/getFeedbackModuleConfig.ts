import { api, type EndpointTable, tolvApi } from '@/api/tables'
import { getAppSpecificData } from '@/helpers/misc/brand'
import type { FeedbackFlowStep } from '../types/feedbackFlow'

interface FeedbackModuleConfig {
  api: EndpointTable
  /** The first segment of the endpoints' paths. */
  version: string
  /** The form that is one sentence, whose blanks the user fills from the gateway's lists. */
  dynamicFlow: { isActive: boolean; steps: FeedbackFlowStep[] }
}

/** "I would like to provide a {0} in regards to {1} & {2} & {3} at {4} on the {5}" */
const steps: FeedbackFlowStep[] = [
  {
    id: 'feedbackTypeId',
    prefix: 'Ref: I would like to provide a',
    getOptions: ({ getFeedbackTypes }) => getFeedbackTypes(),
  },
  {
    id: 'serviceTypeId',
    prefix: 'Ref: in regards to',
    getOptions: ({ getServiceTypes }) => getServiceTypes(),
  },
  {
    id: 'areaTypeId',
    prefix: 'Ref: &',
    getOptions: ({ getAreaTypes }) => getAreaTypes(),
    filter: ({ serviceTypeId }, areas) =>
      serviceTypeId ? areas.filter(area => area.serviceTypeId === serviceTypeId) : areas,
  },
  {
    id: 'subjectTypeId',
    prefix: 'Ref: &',
    getOptions: ({ getSubjectTypes }) => getSubjectTypes(),
    filter: ({ areaTypeId }, subjects) =>
      areaTypeId ? subjects.filter(subject => subject.areaTypeId === areaTypeId) : subjects,
  },
  { id: 'siteId', prefix: 'Ref: at', getOptions: ({ getSites }) => getSites() },
  { id: 'date', prefix: 'Ref: on the', noOptions: true },
]

export const getFeedbackModuleConfig = () =>
  getAppSpecificData<FeedbackModuleConfig>({
    default: { api: tolvApi, version: 'v1', dynamicFlow: { isActive: false, steps: [] } },
    lumora: { api, version: 'v2', dynamicFlow: { isActive: true, steps } },
  })
