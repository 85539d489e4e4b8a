/*
 * Loads the dish drawing separately, so importing this stays cheap.
 */
import { illustration } from './illustration'

export const DishIllustration = illustration(() => import('./foods/Dish'))
