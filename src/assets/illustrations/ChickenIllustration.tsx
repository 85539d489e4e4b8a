/*
 * Keeps the chicken drawing's shapes outside the chunk that imports this.
 */
import { illustration } from './illustration'

export const ChickenIllustration = illustration(() => import('./foods/Chicken'))
