/*
 * Wraps the soup drawing's dynamic import in the shared square frame.
 */
import { illustration } from './illustration'

export const SoupIllustration = illustration(() => import('./foods/Soup'))
