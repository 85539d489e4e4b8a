/*
 * Loads the scenes/Feedback drawing, a separate module from the FeedbackForm scene.
 */
import { illustration } from './illustration'

export const FeedbackIllustration = illustration(() => import('./scenes/Feedback'))
