import type { FeedbackChoices } from './feedback'

export interface FeedbackType {
  id: string
  name: string
}

export type FeedbackServiceType = FeedbackType

export interface FeedbackAreaType extends FeedbackType {
  serviceTypeId: string
}

export interface FeedbackSubjectType extends FeedbackType {
  areaTypeId: string
}

/** An option of any step. Sites are options, too. */
export type FeedbackOption = FeedbackType & Partial<FeedbackAreaType & FeedbackSubjectType>

type OptionsLoader = () => Promise<FeedbackOption[]>

/** Every call sends a new request, and rejects if it fails. */
export interface FeedbackFlowLoaders {
  getFeedbackTypes: OptionsLoader
  getServiceTypes: OptionsLoader
  getAreaTypes: OptionsLoader
  getSubjectTypes: OptionsLoader
  getSites: OptionsLoader
}

interface OptionStep {
  /** Also the key of the choice in the payload. */
  id: keyof FeedbackChoices
  /** The text before the blank. */
  prefix: string
  getOptions: (loaders: FeedbackFlowLoaders) => Promise<FeedbackOption[]>
  /** Removes the options that don't match the choices in earlier steps. */
  filter?: (choices: FeedbackChoices, options: FeedbackOption[]) => FeedbackOption[]
  noOptions?: false
}

/** The date is picked below the sentence. */
interface DateStep {
  id: 'date'
  prefix: string
  noOptions: true
}

/** One blank of the sentence. */
export type FeedbackFlowStep = OptionStep | DateStep
