/*
 * Draws a disc with the letter i cut out, its parts wound against the disc to leave holes.
 */
import { drawing, square } from '@/assets/drawing'
import { Solid } from '../Solid'

export const InformationFillIcon = drawing(
  square(24),
  <Solid
    paint="currentColor"
    d="M12 2a10 10 0 1 1 0 20a10 10 0 1 1 0 -20ZM12.88 16.5L12.88 11.5A.88 .88 0 0 0 11.13 11.5L11.13 16.5A.88 .88 0 0 0 12.88 16.5ZM12 6.65a1.1 1.1 0 1 0 0 2.2a1.1 1.1 0 1 0 0 -2.2Z"
  />,
)
