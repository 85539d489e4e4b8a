/*
 * Loads the foods/Other drawing lazily, like the named food drawings.
 */
import { illustration } from './illustration'

export const OtherIllustration = illustration(() => import('./foods/Other'))
