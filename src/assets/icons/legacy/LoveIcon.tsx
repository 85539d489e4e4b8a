/*
 * Draws a heart as one path, with fill and stroke both following the current text colour.
 */
import { drawing, square } from '@/assets/drawing'
import { LineArt } from '../LineArt'

export const LoveIcon = drawing(
  square(24),
  <LineArt weight={1.5} paint="currentColor">
    <path
      d="M2 9.5a5.5 5.5 0 0 1 9.591-3.676.56.56 0 0 0 .818 0A5.49 5.49 0 0 1 22 9.5c0 2.29-1.5 4-3 5.5l-5.492 5.313a2 2 0 0 1-3 .019L5 15c-1.5-1.5-3-3.2-3-5.5"
      fill="currentColor"
    />
  </LineArt>,
)
