/*
 * Draws a page with a folded corner and text lines; the dot carries on the short third line.
 */
import { drawing, frame } from '@/assets/drawing'
import { LineArt } from '../LineArt'

export const DocumentIcon = drawing(
  frame(20, 27),
  <LineArt weight={1} paint="currentColor" dot={[12.5, 20]}>
    <path d="M3 3.5A1.5 1.5 0 0 1 4.5 2H12l5 5v16.5a1.5 1.5 0 0 1-1.5 1.5h-11A1.5 1.5 0 0 1 3 23.5zM12 2v4a1 1 0 0 0 1 1h4M6.5 12h7M6.5 16h7M6.5 20h3" />
  </LineArt>,
)
