/*
 * Defers the services menu scene to a chunk of its own.
 */
import { illustration } from './illustration'

export const ServicesMenuIllustration = illustration(() => import('./scenes/ServicesMenu'))
