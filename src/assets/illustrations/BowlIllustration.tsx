/*
 * Loads the bowl drawing lazily into the default square frame.
 */
import { illustration } from './illustration'

export const BowlIllustration = illustration(() => import('./foods/Bowl'))
