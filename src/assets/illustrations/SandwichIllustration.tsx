/*
 * Loads the sandwich drawing in a chunk apart from its importer.
 */
import { illustration } from './illustration'

export const SandwichIllustration = illustration(() => import('./foods/Sandwich'))
