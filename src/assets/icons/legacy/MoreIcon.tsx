/*
 * Draws three filled dots in a column, centred at y 5, 12 and 19.
 */
import { drawing, square } from '@/assets/drawing'
import { Solid } from '../Solid'

export const MoreIcon = drawing(
  square(24),
  <Solid
    paint="currentColor"
    d="M12 3.5a1.5 1.5 0 1 1 0 3a1.5 1.5 0 1 1 0 -3ZM12 10.5a1.5 1.5 0 1 1 0 3a1.5 1.5 0 1 1 0 -3ZM12 17.5a1.5 1.5 0 1 1 0 3a1.5 1.5 0 1 1 0 -3Z"
  />,
)
