/*
 * Fetches this soft drink's drawing apart from the page's own code.
 */
import { illustration } from './illustration'

export const CokeIllustration = illustration(() => import('./foods/Coke'))
