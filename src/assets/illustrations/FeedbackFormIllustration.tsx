/*
 * Fetches the feedback form scene when the illustration first needs it.
 */
import { illustration } from './illustration'

export const FeedbackFormIllustration = illustration(() => import('./scenes/FeedbackForm'))
