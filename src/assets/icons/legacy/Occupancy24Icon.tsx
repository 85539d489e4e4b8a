/*
 * Draws one whole person and, behind on the right, a second shown just by partial head and
 * shoulder arcs.
 */
import { drawing, square } from '@/assets/drawing'
import { LineArt } from '../LineArt'

export const Occupancy24Icon = drawing(
  square(24),
  <LineArt weight={1.5} paint="currentColor">
    <path d="M16 21v-2a4 4 0 0 0-4-4H6a4 4 0 0 0-4 4v2" />
    <path d="M16 3.128a4 4 0 0 1 0 7.744" />
    <path d="M22 21v-2a4 4 0 0 0-3-3.87" />
    <circle cx={9} cy={7} r={4} />
  </LineArt>,
)
