/*
 * Loads the accommodation request list scene lazily, as its own chunk.
 */
import { illustration } from './illustration'

export const AccommodationRequestListIllustration = illustration(
  () => import('./scenes/AccommodationRequestList'),
)
