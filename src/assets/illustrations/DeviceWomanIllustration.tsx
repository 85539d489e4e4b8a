/*
 * Draws the scenes/DeviceWoman module lazily in the default 500-unit frame.
 */
import { illustration } from './illustration'

export const DeviceWomanIllustration = illustration(() => import('./scenes/DeviceWoman'))
