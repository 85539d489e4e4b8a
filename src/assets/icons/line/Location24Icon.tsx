/*
 * Frames PinShape in 24 units, leaving its colour to CSS.
 */
import { drawing } from '@/assets/drawing'
import { withIconAria } from '@/assets/withIconAria'
import { PinShape } from '../shapes/PinShape'

export const Location24Icon = withIconAria(drawing({ viewBox: '0 0 24 24' }, <PinShape />))
