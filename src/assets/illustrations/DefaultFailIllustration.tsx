/*
 * Shows the general failure scene, itself fetched by a dynamic import.
 */
import { illustration } from './illustration'

export const DefaultFailIllustration = illustration(() => import('./scenes/DefaultFail'))
