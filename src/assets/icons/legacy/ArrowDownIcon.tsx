/*
 * Draws a small down chevron in a fixed blue, not currentColor.
 */
import { drawing, square } from '@/assets/drawing'
import { LineArt } from '../LineArt'

export const ArrowDownIcon = drawing(
  square(20),
  <LineArt weight={1.5} paint="#283897">
    <path d="m5 8 5 5 5-5" />
  </LineArt>,
)
