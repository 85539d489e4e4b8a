/*
 * Defers the scene for unavailable external content to its own chunk.
 */
import { illustration } from './illustration'

export const ExternalContentUnavailableIllustration = illustration(
  () => import('./scenes/ExternalContentUnavailable'),
)
