/*
 * Defers the account scene's import until the illustration needs it.
 */
import { illustration } from './illustration'

export const AccountIllustration = illustration(() => import('./scenes/Account'))
