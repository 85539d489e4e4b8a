/*
 * Loads the fruits drawing as a separate chunk when it is needed.
 */
import { illustration } from './illustration'

export const FruitsIllustration = illustration(() => import('./foods/Fruits'))
