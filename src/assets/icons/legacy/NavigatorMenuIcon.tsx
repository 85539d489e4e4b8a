/*
 * Draws three equal menu bars, spaced 6 units apart around the centre.
 */
import { drawing, square } from '@/assets/drawing'
import { LineArt } from '../LineArt'

export const NavigatorMenuIcon = drawing(
  square(24),
  <LineArt weight={1.5} paint="currentColor">
    <path d="M4 6h16M4 12h16M4 18h16" />
  </LineArt>,
)
