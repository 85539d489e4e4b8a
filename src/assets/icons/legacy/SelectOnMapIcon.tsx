/*
 * Draws a pin standing on a map sheet.
 */
import { drawing, square } from '@/assets/drawing'
import { LineArt } from '../LineArt'

/**
 * The sheet's top edge is left open from about x 4.5 to 19.5, so it doesn't cross the pin.
 */
export const SelectOnMapIcon = drawing(
  square(24),
  <LineArt weight={1.5} paint="currentColor">
    <path d="M18 8c0 3.613-3.869 7.429-5.393 8.795a1 1 0 0 1-1.214 0C9.87 15.429 6 11.613 6 8a6 6 0 0 1 12 0" />
    <path d="M4.474 15h-.197a1 1 0 0 0-.969.753l-1.097 4.35a1.5 1.5 0 0 0 1.444 1.898L20.344 22a1.5 1.5 0 0 0 1.446-1.897l-1.098-4.35a1 1 0 0 0-.969-.753h-.197" />
    <circle cx={12} cy={8} r={2} />
  </LineArt>,
)
