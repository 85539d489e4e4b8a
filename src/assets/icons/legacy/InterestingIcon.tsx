/*
 * Draws a light bulb; the glass is filled as well as stroked, while two shortening lines form its
 * base.
 */
import { drawing, square } from '@/assets/drawing'
import { LineArt } from '../LineArt'

export const InterestingIcon = drawing(
  square(24),
  <LineArt weight={1.5} paint="currentColor">
    <path
      d="M15 14c.2-1 .7-1.7 1.5-2.5 1-.9 1.5-2.2 1.5-3.5A6 6 0 0 0 6 8c0 1 .2 2.2 1.5 3.5.7.7 1.3 1.5 1.5 2.5z"
      fill="currentColor"
    />
    <path d="M9 18h6" />
    <path d="M10 22h4" />
  </LineArt>,
)
