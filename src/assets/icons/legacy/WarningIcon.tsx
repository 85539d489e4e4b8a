/*
 * Draws a filled triangle; the exclamation mark winds the other way, so nonzero filling cuts it
 * out.
 */
import { drawing, square } from '@/assets/drawing'
import { Solid } from '../Solid'

export const WarningIcon = drawing(
  square(24),
  <Solid
    paint="currentColor"
    d="M10.27 3.5a2 2 0 0 1 3.46 0l8 14a2 2 0 0 1-1.73 3H4a2 2 0 0 1-1.73-3ZM11.13 8.5L11.13 13.5A.88 .88 0 0 0 12.88 13.5L12.88 8.5A.88 .88 0 0 0 11.13 8.5ZM12 15.9a1.1 1.1 0 1 0 0 2.2a1.1 1.1 0 1 0 0 -2.2Z"
  />,
)
