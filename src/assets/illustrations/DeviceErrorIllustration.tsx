/*
 * Imports the device error scene only once the illustration calls for it.
 */
import { illustration } from './illustration'

export const DeviceErrorIllustration = illustration(() => import('./scenes/DeviceError'))
