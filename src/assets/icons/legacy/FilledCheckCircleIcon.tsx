/*
 * Draws a disc in fixed blue with a tick cut out by winding it against the disc.
 */
import { drawing, square } from '@/assets/drawing'
import { Solid } from '../Solid'

export const FilledCheckCircleIcon = drawing(
  square(19),
  <Solid
    paint="#2F3B8B"
    d="M9.5 1a8.5 8.5 0 1 1 0 17a8.5 8.5 0 1 1 0 -17ZM5.22 10.28L7.97 13.03A.75 .75 0 0 0 9.07 12.99L13.82 7.49A.75 .75 0 0 0 12.68 6.51L8.46 11.4L6.28 9.22A.75 .75 0 0 0 5.22 10.28Z"
  />,
)
