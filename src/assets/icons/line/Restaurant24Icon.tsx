/*
 * Exports the legacy restaurant drawing with withIconAria applied to it.
 */
import { withIconAria } from '@/assets/withIconAria'
import { RestaurantIcon } from '../legacy/RestaurantIcon'

export const Restaurant24Icon = withIconAria(RestaurantIcon)
