/*
 * Loads the facilities scene, unlike FacilitiesIcon, whose shapes are inline.
 */
import { illustration } from './illustration'

export const FacilitiesIllustration = illustration(() => import('./scenes/Facilities'))
