/*
 * Puts the fries drawing behind a dynamic import with default framing.
 */
import { illustration } from './illustration'

export const FriesIllustration = illustration(() => import('./foods/Fries'))
