/*
 * Loads the general welcome scene after the page that displays it.
 */
import { illustration } from './illustration'

export const WelcomeIllustration = illustration(() => import('./scenes/Welcome'))
