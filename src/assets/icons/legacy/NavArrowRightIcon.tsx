/*
 * Draws a right arrow whose shaft ends at the head's tip, 20, 12.
 */
import { drawing, square } from '@/assets/drawing'
import { LineArt } from '../LineArt'

export const NavArrowRightIcon = drawing(
  square(24),
  <LineArt weight={1.5} paint="currentColor">
    <path d="M4 12h16M14 6l6 6-6 6" />
  </LineArt>,
)
