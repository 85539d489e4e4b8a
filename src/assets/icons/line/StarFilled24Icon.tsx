/*
 * Applies withIconAria to the legacy filled star and exports it.
 */
import { withIconAria } from '@/assets/withIconAria'
import { StarFilledIcon } from '../legacy/StarFilledIcon'

export const StarFilled24Icon = withIconAria(StarFilledIcon)
