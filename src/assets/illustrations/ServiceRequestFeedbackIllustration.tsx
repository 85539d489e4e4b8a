/*
 * Fetches the service request feedback scene lazily, in the default frame.
 */
import { illustration } from './illustration'

export const ServiceRequestFeedbackIllustration = illustration(
  () => import('./scenes/ServiceRequestFeedback'),
)
