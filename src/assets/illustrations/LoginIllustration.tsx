/*
 * Keeps the login scene's shapes out of the login page's chunk.
 */
import { illustration } from './illustration'

export const LoginIllustration = illustration(() => import('./scenes/Login'))
