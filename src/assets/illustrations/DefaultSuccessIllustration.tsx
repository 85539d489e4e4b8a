/*
 * Shows the general success scene, loaded lazily in its own chunk.
 */
import { illustration } from './illustration'

export const DefaultSuccessIllustration = illustration(() => import('./scenes/DefaultSuccess'))
