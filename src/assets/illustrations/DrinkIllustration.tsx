/*
 * Hands illustration a loader for the drink drawing, not the drawing.
 */
import { illustration } from './illustration'

export const DrinkIllustration = illustration(() => import('./foods/Drink'))
