/*
 * Loads the foods/Turkey drawing lazily through that module's default export.
 */
import { illustration } from './illustration'

export const TurkeyIllustration = illustration(() => import('./foods/Turkey'))
