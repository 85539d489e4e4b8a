/*
 * Wraps the burger drawing so that its code arrives separately.
 */
import { illustration } from './illustration'

export const BurgerIllustration = illustration(() => import('./foods/Burger'))
