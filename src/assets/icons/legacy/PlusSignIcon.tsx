/*
 * Draws a plus from two bars wound the same way, so nonzero filling keeps their overlap solid.
 */
import { drawing, frame } from '@/assets/drawing'
import { Solid } from '../Solid'

export const PlusSignIcon = drawing(
  frame(15, 14),
  <Solid
    paint="currentColor"
    d="M8.13 1.5L8.13 12.5A.63 .63 0 0 1 6.88 12.5L6.88 1.5A.63 .63 0 0 1 8.13 1.5ZM2 6.38L13 6.38A.63 .63 0 0 1 13 7.63L2 7.63A.63 .63 0 0 1 2 6.38Z"
  />,
)
