/*
 * Shows the shopping bag scene, which is imported when the loader runs.
 */
import { picture } from './picture'

export const DefaultNonFoodRetailImage = picture(() => import('./scenes/NonFoodRetail'))
