/*
 * Draws a left chevron as a filled shape; the .63 arcs round its ends and tip.
 */
import { drawing, square } from '@/assets/drawing'
import { Solid } from '../Solid'

export const ChevronLeftIcon = drawing(
  square(20),
  <Solid
    paint="currentColor"
    d="M12.69 4.94L7.63 10L12.69 15.06A.63 .63 0 0 1 11.81 15.94L6.31 10.44A.63 .63 0 0 1 6.31 9.56L11.81 4.06A.63 .63 0 0 1 12.69 4.94Z"
  />,
)
