/*
 * Frames the shared PinShape at 24 units in the current colour.
 */
import { drawing, square } from '@/assets/drawing'
import { PinShape } from '../shapes/PinShape'

export const LocationIcon = drawing(square(24), <PinShape paint="currentColor" />)
