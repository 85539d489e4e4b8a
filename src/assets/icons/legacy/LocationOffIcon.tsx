/*
 * Draws a struck-out map pin.
 */
import { drawing, square } from '@/assets/drawing'
import { LineArt } from '../LineArt'

/**
 * The outline is split where the slash passes; the lower piece ends at 5.432, 5.432, right on that
 * diagonal.
 */
export const LocationOffIcon = drawing(
  square(24),
  <LineArt weight={1.5} paint="currentColor">
    <path d="M12.75 7.09a3 3 0 0 1 2.16 2.16" />
    <path d="M17.072 17.072c-1.634 2.17-3.527 3.912-4.471 4.727a1 1 0 0 1-1.202 0C9.539 20.193 4 14.993 4 10a8 8 0 0 1 1.432-4.568" />
    <path d="m2 2 20 20" />
    <path d="M8.475 2.818A8 8 0 0 1 20 10c0 1.183-.31 2.377-.81 3.533" />
  </LineArt>,
)
