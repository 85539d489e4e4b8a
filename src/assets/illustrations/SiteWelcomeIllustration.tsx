/*
 * Loads the site welcome scene, a different module from scenes/Welcome.
 */
import { illustration } from './illustration'

export const SiteWelcomeIllustration = illustration(() => import('./scenes/SiteWelcome'))
