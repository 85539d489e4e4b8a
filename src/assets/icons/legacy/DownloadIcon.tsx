/*
 * Draws a down arrow entering an open tray, with a dot above the shaft's start.
 */
import { drawing, square } from '@/assets/drawing'
import { LineArt } from '../LineArt'

export const DownloadIcon = drawing(
  square(24),
  <LineArt weight={1.5} paint="currentColor" dot={[12, 3]}>
    <path d="M4 15.5V19a2 2 0 0 0 2 2h12a2 2 0 0 0 2-2v-3.5" />
    <path d="M12 6.5v9.5M7.5 11.5 12 16l4.5-4.5" />
  </LineArt>,
)
