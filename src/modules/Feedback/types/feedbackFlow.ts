import type { FeedbackChoices } from './feedback'

export interface FeedbackType {
  id: string
  name: string
}

export type FeedbackServiceType = FeedbackType

export interface FeedbackAreaType extends FeedbackType {
  /** The service that the area belongs to. */
  serviceTypeId: string
}

export interface FeedbackSubjectType extends FeedbackType {
  /** The area that the subject belongs to. */
  areaTypeId: string
}

/** What a step of the sentence offers; a site, too. */
export type FeedbackOption = FeedbackType & Partial<FeedbackAreaType & FeedbackSubjectType>

type OptionsLoader = () => Promise<FeedbackOption[]>

/** Each asks the gateway at every call, and fails when that does not answer. */
export interface FeedbackFlowLoaders {
  getFeedbackTypes: OptionsLoader
  getServiceTypes: OptionsLoader
  getAreaTypes: OptionsLoader
  getSubjectTypes: OptionsLoader
  getSites: OptionsLoader
}

interface OptionStep {
  /** Also the field in which the choice is sent. */
  id: keyof FeedbackChoices
  /** The text before the blank. */
  prefix: string
  getOptions: (loaders: FeedbackFlowLoaders) => Promise<FeedbackOption[]>
  /** The options that go with the answers to earlier steps. */
  filter?: (choices: FeedbackChoices, options: FeedbackOption[]) => FeedbackOption[]
  noOptions?: false
}

/** Answered outside the sentence. */
interface DateStep {
  id: 'date'
  prefix: string
  noOptions: true
}

/** One blank of the sentence. */
export type FeedbackFlowStep = OptionStep | DateStep
