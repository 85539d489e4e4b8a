/*
 * Draws a receipt with a zigzag top and curled foot; the dot carries on the shorter text line.
 */
import { drawing, square } from '@/assets/drawing'
import { LineArt } from '../LineArt'

export const EventsEmptyIcon = drawing(
  square(32),
  <LineArt weight={2} paint="currentColor" dot={[18, 16.5]}>
    <path d="M7 24V6l2.5-2L12 6l2.5-2L17 6l2.5-2L22 6v15" />
    <path d="M12 24v1.5a3.5 3.5 0 0 1-7 0V24h20v1.5a3.5 3.5 0 0 1-3.5 3.5H8.5" />
    <path d="M11.5 11.5h6M11.5 16.5h3" />
  </LineArt>,
)
