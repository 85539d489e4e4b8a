/*
 * Draws a pencil over a baseline that ends at x 15, followed by the dot.
 */
import { drawing, square } from '@/assets/drawing'
import { LineArt } from '../LineArt'

export const EditOnIcon = drawing(
  square(24),
  <LineArt weight={2} paint="currentColor" dot={[19, 22]}>
    <path d="M16.2 3.6a2 2 0 0 1 2.8 0l.4.4a2 2 0 0 1 0 2.8L9.5 16.7 5 18l1.3-4.5z" />
    <path d="M4 22h11" />
  </LineArt>,
)
