/*
 * Makes the egg drawing available without bundling it into the importer.
 */
import { illustration } from './illustration'

export const EggIllustration = illustration(() => import('./foods/Egg'))
