/*
 * Defers the salad drawing's import and keeps the default frame.
 */
import { illustration } from './illustration'

export const SaladIllustration = illustration(() => import('./foods/Salad'))
