/*
 * Turns the coffee drawing into a lazily loaded illustration component.
 */
import { illustration } from './illustration'

export const CoffeeIllustration = illustration(() => import('./foods/Coffee'))
