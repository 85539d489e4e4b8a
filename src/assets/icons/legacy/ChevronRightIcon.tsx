/*
 * Draws a right chevron as a filled shape; the .63 arcs round its ends and tip.
 */
import { drawing, square } from '@/assets/drawing'
import { Solid } from '../Solid'

export const ChevronRightIcon = drawing(
  square(20),
  <Solid
    paint="currentColor"
    d="M8.19 4.06L13.69 9.56A.63 .63 0 0 1 13.69 10.44L8.19 15.94A.63 .63 0 0 1 7.31 15.06L12.37 10L7.31 4.94A.63 .63 0 0 1 8.19 4.06Z"
  />,
)
