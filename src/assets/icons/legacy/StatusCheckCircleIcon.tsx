/*
 * Draws a ring left open at upper right, where the tick passes through.
 */
import { drawing, square } from '@/assets/drawing'
import { LineArt } from '../LineArt'

export const StatusCheckCircleIcon = drawing(
  square(24),
  <LineArt weight={1.5} paint="currentColor">
    <path d="M21.801 10A10 10 0 1 1 17 3.335" />
    <path d="m9 11 3 3L22 4" />
  </LineArt>,
)
