/*
 * Draws a filled bar centred on y 7, half the frame height.
 */
import { drawing, frame } from '@/assets/drawing'
import { Solid } from '../Solid'

export const MinusSignIcon = drawing(
  frame(15, 14),
  <Solid paint="currentColor" d="M2 6.38L13 6.38A.63 .63 0 0 1 13 7.63L2 7.63A.63 .63 0 0 1 2 6.38Z" />,
)
