/*
 * Fetches the vegetable drawing separately and shows it once loaded.
 */
import { illustration } from './illustration'

export const VegetableIllustration = illustration(() => import('./foods/Vegetable'))
