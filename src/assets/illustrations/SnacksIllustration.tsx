/*
 * Makes the snacks drawing load on demand instead of up front.
 */
import { illustration } from './illustration'

export const SnacksIllustration = illustration(() => import('./foods/Snacks'))
