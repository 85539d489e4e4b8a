/*
 * Keeps the terms and conditions scene in a separately fetched chunk.
 */
import { illustration } from './illustration'

export const TermsAndConditionsIllustration = illustration(() => import('./scenes/TermsAndConditions'))
