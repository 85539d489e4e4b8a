/*
 * Defers the what's new scene, leaving blank space until it arrives.
 */
import { illustration } from './illustration'

export const WhatsNewIllustration = illustration(() => import('./scenes/WhatsNew'))
