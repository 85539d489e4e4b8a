/*
 * Shows the covered-dish scene, which is imported when the loader runs.
 */
import { picture } from './picture'

export const DefaultFoodNonRetailImage = picture(() => import('./scenes/FoodNonRetail'))
