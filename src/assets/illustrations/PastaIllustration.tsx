/*
 * Fetches the pasta drawing on demand and frames it at 500 units.
 */
import { illustration } from './illustration'

export const PastaIllustration = illustration(() => import('./foods/Pasta'))
