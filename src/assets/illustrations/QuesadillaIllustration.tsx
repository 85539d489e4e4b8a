/*
 * Loads the foods/Quesadilla drawing lazily through that module's default export.
 */
import { illustration } from './illustration'

export const QuesadillaIllustration = illustration(() => import('./foods/Quesadilla'))
