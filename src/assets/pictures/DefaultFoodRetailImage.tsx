/*
 * Shows the food shop scene, which is imported when the loader runs.
 */
import { picture } from './picture'

export const DefaultFoodRetailImage = picture(() => import('./scenes/FoodRetail'))
