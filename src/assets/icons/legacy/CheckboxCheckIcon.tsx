/*
 * Draws a filled tick in a tight 13 by 10 frame, with thickness fixed in the path.
 */
import { drawing, frame } from '@/assets/drawing'
import { Solid } from '../Solid'

export const CheckboxCheckIcon = drawing(
  frame(13, 10),
  <Solid
    paint="currentColor"
    d="M2.12 4.63L4.74 7.25L10.87 .89A.88 .88 0 0 1 12.13 2.11L5.38 9.11A.88 .88 0 0 1 4.13 9.12L.88 5.87A.88 .88 0 0 1 2.12 4.63Z"
  />,
)
