/*
 * Splits the breakfast drawing into a chunk fetched on demand.
 */
import { illustration } from './illustration'

export const BreakfastIllustration = illustration(() => import('./foods/Breakfast'))
