/*
 * Draws a tick as a filled outline, so its 1.75 thickness is fixed in the path.
 */
import { drawing, square } from '@/assets/drawing'
import { Solid } from '../Solid'

export const CheckIcon = drawing(
  square(24),
  <Solid
    paint="currentColor"
    d="M5.12 11.88L9.48 16.25L18.87 6.4A.88 .88 0 0 1 20.13 7.6L10.13 18.1A.88 .88 0 0 1 8.88 18.12L3.88 13.12A.88 .88 0 0 1 5.12 11.88Z"
  />,
)
