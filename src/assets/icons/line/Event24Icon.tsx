/*
 * Takes the legacy event drawing unchanged and wraps it in withIconAria.
 */
import { withIconAria } from '@/assets/withIconAria'
import { EventIcon } from '../legacy/EventIcon'

export const Event24Icon = withIconAria(EventIcon)
