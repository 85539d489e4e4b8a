/*
 * Draws a cross in a ring the same size as in the other validation icons.
 */
import { drawing, square } from '@/assets/drawing'
import { LineArt } from '../LineArt'

export const ValidationInvalidIcon = drawing(
  square(24),
  <LineArt weight={1.5} paint="currentColor">
    <circle cx={12} cy={12} r={8} />
    <path d="m9.25 9.25 5.5 5.5M14.75 9.25l-5.5 5.5" />
  </LineArt>,
)
