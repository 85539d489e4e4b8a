/*
 * Draws a filled octagon with an exclamation mark cut out.
 */
import { drawing, square } from '@/assets/drawing'
import { Solid } from '../Solid'

/**
 * The bar and point wind against the octagon, so nonzero filling leaves them as holes.
 */
export const ErrorfillIcon = drawing(
  square(24),
  <Solid
    paint="currentColor"
    d="M8.4 2h7.2a2 2 0 0 1 1.4.6L21.4 7a2 2 0 0 1 .6 1.4v7.2a2 2 0 0 1-.6 1.4L17 21.4a2 2 0 0 1-1.4.6H8.4a2 2 0 0 1-1.4-.6L2.6 17a2 2 0 0 1-.6-1.4V8.4A2 2 0 0 1 2.6 7L7 2.6A2 2 0 0 1 8.4 2ZM11.13 7.5L11.13 12.5A.88 .88 0 0 0 12.88 12.5L12.88 7.5A.88 .88 0 0 0 11.13 7.5ZM12 15.15a1.1 1.1 0 1 0 0 2.2a1.1 1.1 0 1 0 0 -2.2Z"
  />,
)
