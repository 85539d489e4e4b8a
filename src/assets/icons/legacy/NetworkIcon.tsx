/*
 * Draws a globe; two radius 14.5 arcs meet at the poles to form the meridian.
 */
import { drawing, square } from '@/assets/drawing'
import { LineArt } from '../LineArt'

export const NetworkIcon = drawing(
  square(24),
  <LineArt weight={1.5} paint="currentColor">
    <circle cx={12} cy={12} r={10} />
    <path d="M12 2a14.5 14.5 0 0 0 0 20 14.5 14.5 0 0 0 0-20" />
    <path d="M2 12h20" />
  </LineArt>,
)
