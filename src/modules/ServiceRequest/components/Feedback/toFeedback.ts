import { feedbackTypes, sentimentToFeedback, sentimentTypes } from '@/modules/Feedback/frontDoor'
import type { ServiceRequestFeedbackPayload } from '../../api/serviceRequestGatewayApi'

export type Sentiment = ServiceRequestFeedbackPayload['generalSentiment']

export interface FeedbackForm {
  generalSentiment?: Sentiment
  answerQualityRating?: Sentiment
  staffInteractionRating?: Sentiment
  efficiencyRating?: Sentiment
  comment?: string
}

export type RatedFeedbackForm = FeedbackForm & { generalSentiment: Sentiment }
export const isRated = (form: FeedbackForm): form is RatedFeedbackForm => Boolean(form.generalSentiment)

/** From one star, the worst, to five. */
export const getSentiment = (stars: number): Sentiment | undefined => sentimentTypes[stars - 1]

/** The general sentiment decides whether this is a compliment or a complaint. */
export function getFeedbackType({ id }: Sentiment) {
  const name = sentimentToFeedback[id] ?? 'Feedback type'
  return { id: feedbackTypes[name], name }
}
