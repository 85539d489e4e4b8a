/*
 * Draws a clock whose ring is open from x 12.2 to 19.8, where the dot sits.
 */
import { drawing, square } from '@/assets/drawing'
import { LineArt } from '../LineArt'

export const ClockIcon = drawing(
  square(32),
  <LineArt weight={2} paint="currentColor" dot={[16, 4]}>
    <path d="M19.8 4.6a12 12 0 1 1-7.6 0" />
    <path d="M16 10v6l4.5 2.5" />
  </LineArt>,
)
