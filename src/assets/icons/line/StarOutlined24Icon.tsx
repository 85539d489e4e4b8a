/*
 * Applies withIconAria to the legacy outlined star and exports it.
 */
import { withIconAria } from '@/assets/withIconAria'
import { StarOutlinedIcon } from '../legacy/StarOutlinedIcon'

export const StarOutlined24Icon = withIconAria(StarOutlinedIcon)
