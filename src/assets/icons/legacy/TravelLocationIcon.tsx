/*
 * Draws a map pin on a 32 grid, with a dot 4 units below its tip.
 */
import { drawing, square } from '@/assets/drawing'
import { LineArt } from '../LineArt'

export const TravelLocationIcon = drawing(
  square(32),
  <LineArt weight={2} paint="currentColor" dot={[16, 29]}>
    <path d="M16 25c-4.7-3.9-9-8-9-13a9 9 0 0 1 18 0c0 5-4.3 9.1-9 13z" />
    <circle cx={16} cy={12} r={3} />
  </LineArt>,
)
