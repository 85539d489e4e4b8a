/*
 * Draws a disc of radius 14 with a tick cut out; the tick winds against the disc to leave a hole.
 */
import { drawing, square } from '@/assets/drawing'
import { withIconAria } from '@/assets/withIconAria'
import { Solid } from '../Solid'

export const CheckCirclefillIcon = withIconAria(
  drawing(
    square(32),
    <Solid
      paint="currentColor"
      d="M16 2a14 14 0 1 1 0 28a14 14 0 1 1 0 -28ZM9.29 17.21L13.79 21.71A1 1 0 0 0 15.27 21.64L22.77 12.64A1 1 0 0 0 21.23 11.36L14.43 19.52L10.71 15.79A1 1 0 0 0 9.29 17.21Z"
    />,
  ),
)
