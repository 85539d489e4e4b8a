/*
 * Shows the service bell scene, which is imported when the loader runs.
 */
import { picture } from './picture'

export const DefaultNonFoodNonRetailImage = picture(() => import('./scenes/NonFoodNonRetail'))
