/*
 * Placeholder picture for food, with its scene behind a dynamic import.
 */
import { picture } from './picture'

export const DefaultFoodImage = picture(() => import('./scenes/Food'))
