/*
 * Displays a sentiment as stars: its index in sentimentTypes plus one, so index 2 gives three
 * stars. With undefined, findIndex returns -1 and no star is lit.
 */
import type { ComponentProps } from 'react'
import { RatingStar } from '@/components/atoms/RatingStar/RatingStar'
import { sentimentTypes } from '@/modules/Feedback/frontDoor'
import type { Sentiment } from './toFeedback'

/**
 * Only value is translated; onChange still reports a number of stars, which callers convert with
 * getSentiment.
 */
interface SentimentRatingProps extends Omit<ComponentProps<typeof RatingStar>, 'value'> {
  value: Sentiment | undefined
}

/** Each number of stars stands for a sentiment. */
export const SentimentRating = ({ value, ...rating }: SentimentRatingProps) => (
  <RatingStar
    data-testid="sentiment-star-rating"
    {...rating}
    value={sentimentTypes.findIndex(({ id }) => id === value?.id) + 1}
  />
)
