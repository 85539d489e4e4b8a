/*
 * Draws a tick inside the same radius 8 ring as ValidationInvalidIcon.
 */
import { drawing, square } from '@/assets/drawing'
import { LineArt } from '../LineArt'

export const ValidationValidIcon = drawing(
  square(24),
  <LineArt weight={1.5} paint="currentColor">
    <circle cx={12} cy={12} r={8} />
    <path d="m8.5 12.25 2.5 2.5 4.5-5" />
  </LineArt>,
)
