/*
 * Draws a cup with a handle on the right and three steam strokes at x 6, 10 and 14.
 */
import { drawing, square } from '@/assets/drawing'
import { LineArt } from '../LineArt'

export const FreeCoffeeIcon = drawing(
  square(24),
  <LineArt weight={1.5} paint="currentColor">
    <path d="M10 2v2" />
    <path d="M14 2v2" />
    <path d="M16 8a1 1 0 0 1 1 1v8a4 4 0 0 1-4 4H7a4 4 0 0 1-4-4V9a1 1 0 0 1 1-1h14a4 4 0 1 1 0 8h-1" />
    <path d="M6 2v2" />
  </LineArt>,
)
