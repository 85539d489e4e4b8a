/*
 * Draws the WarningIcon triangle as an outline, with the mark's point at the same 12, 17.
 */
import { drawing, square } from '@/assets/drawing'
import { LineArt } from '../LineArt'

export const WarningOutlinedIcon = drawing(
  square(24),
  <LineArt weight={1.5} paint="currentColor" dot={[12, 17]}>
    <path d="M10.27 3.5a2 2 0 0 1 3.46 0l8 14a2 2 0 0 1-1.73 3H4a2 2 0 0 1-1.73-3z" />
    <path d="M12 9v4.5" />
  </LineArt>,
)
