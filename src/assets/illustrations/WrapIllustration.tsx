/*
 * Loads the wrap drawing on demand through its module's default export.
 */
import { illustration } from './illustration'

export const WrapIllustration = illustration(() => import('./foods/Wrap'))
