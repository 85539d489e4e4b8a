/*
 * Draws an arrow to the upper right, its shaft ending at the head's corner.
 */
import { drawing, square } from '@/assets/drawing'
import { LineArt } from '../LineArt'

export const SeeMoreIcon = drawing(
  square(24),
  <LineArt weight={1.5} paint="currentColor">
    <path d="M9.5 5H19v9.5M19 5 8.5 15.5" />
  </LineArt>,
)
