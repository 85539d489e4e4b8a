/*
 * Loads the error page scene lazily; should that fail, nothing is drawn.
 */
import { illustration } from './illustration'

export const ErrorPageIllustration = illustration(() => import('./scenes/ErrorPage'))
