/*
 * Wraps a deferred import of the noodle drawing as a component.
 */
import { illustration } from './illustration'

export const NoodleIllustration = illustration(() => import('./foods/Noodle'))
