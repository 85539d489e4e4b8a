/*
 * Shows the sofa scene, which is imported when the loader runs.
 */
import { picture } from './picture'

export const DefaultNonFoodImage = picture(() => import('./scenes/NonFood'))
