/*
 * Draws a calendar with a clock at lower right; the outline and header rule stop short to make
 * room for it.
 */
import { drawing, square } from '@/assets/drawing'
import { LineArt } from '../LineArt'

export const TimeIcon = drawing(
  square(24),
  <LineArt weight={1.5} paint="currentColor">
    <path d="M16 2v3" />
    <path d="M17 15.5v1.7l1 .625" />
    <path d="M21 8.936V5a2 2 0 0 0-2-2H5a2 2 0 0 0-2 2v14a2 2 0 0 0 2 2h3.935" />
    <path d="M3 9h9.873" />
    <path d="M8 2v3" />
    <circle cx={17} cy={17} r={5} />
  </LineArt>,
)
