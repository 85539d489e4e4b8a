/*
 * Draws a cross from two diagonals spanning 6 to 18 on both axes.
 */
import { drawing, square } from '@/assets/drawing'
import { LineArt } from '../LineArt'

export const Close24Icon = drawing(
  square(24),
  <LineArt weight={1.5} paint="currentColor">
    <path d="m6 6 12 12M18 6 6 18" />
  </LineArt>,
)
