/*
 * Exposes the pizza drawing as a component with deferred code.
 */
import { illustration } from './illustration'

export const PizzaIllustration = illustration(() => import('./foods/Pizza'))
