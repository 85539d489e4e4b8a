/*
 * Loads the tea drawing only when the illustration needs its code.
 */
import { illustration } from './illustration'

export const TeaIllustration = illustration(() => import('./foods/Tea'))
