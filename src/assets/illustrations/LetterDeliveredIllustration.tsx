/*
 * Defers the delivered letter scene until after its page has loaded.
 */
import { illustration } from './illustration'

export const LetterDeliveredIllustration = illustration(() => import('./scenes/LetterDelivered'))
