/*
 * Loads the foods/Kebab drawing lazily through that module's default export.
 */
import { illustration } from './illustration'

export const KebabIllustration = illustration(() => import('./foods/Kebab'))
