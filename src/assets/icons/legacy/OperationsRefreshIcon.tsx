/*
 * Draws a single circular arrow whose arc ends at the arrowhead's corner, 20.5, 8.5.
 */
import { drawing, square } from '@/assets/drawing'
import { LineArt } from '../LineArt'

export const OperationsRefreshIcon = drawing(
  square(24),
  <LineArt weight={1.5} paint="currentColor">
    <path d="M20.5 12a8.5 8.5 0 1 1-2.7-6.2L20.5 8.5M20.5 3.5v5h-5" />
  </LineArt>,
)
