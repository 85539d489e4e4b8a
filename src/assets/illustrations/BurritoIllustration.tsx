/*
 * Defers loading the burrito drawing, leaving its space empty on failure.
 */
import { illustration } from './illustration'

export const BurritoIllustration = illustration(() => import('./foods/Burrito'))
