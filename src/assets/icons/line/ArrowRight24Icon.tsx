/*
 * Passes NavArrowRightIcon through withIconAria, so both share one drawing.
 */
import { withIconAria } from '@/assets/withIconAria'
import { NavArrowRightIcon } from '../legacy/NavArrowRightIcon'

export const ArrowRight24Icon = withIconAria(NavArrowRightIcon)
