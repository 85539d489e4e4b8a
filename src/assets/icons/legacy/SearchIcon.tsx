/*
 * Draws a plain magnifier, with the same lens circle as MagnifierIcon but no plus.
 */
import { drawing, square } from '@/assets/drawing'
import { LineArt } from '../LineArt'

export const SearchIcon = drawing(
  square(24),
  <LineArt weight={1.5} paint="currentColor">
    <path d="m21 21-4.34-4.34" />
    <circle cx={11} cy={11} r={8} />
  </LineArt>,
)
