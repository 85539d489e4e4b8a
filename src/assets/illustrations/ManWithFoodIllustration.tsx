/*
 * Loads the scene of a man with food on demand.
 */
import { illustration } from './illustration'

export const ManWithFoodIllustration = illustration(() => import('./scenes/ManWithFood'))
