/*
 * Draws two stacked sheets; the rear one is an open path, so it doesn't show through the front.
 */
import { drawing, square } from '@/assets/drawing'
import { LineArt } from '../LineArt'

export const CopyIcon = drawing(
  square(24),
  <LineArt weight={1.5} paint="currentColor" dot={[15, 15]}>
    <rect width={14} height={14} x={8} y={8} rx={2} ry={2} />
    <path d="M4 16c-1.1 0-2-.9-2-2V4c0-1.1.9-2 2-2h10c1.1 0 2 .9 2 2" />
  </LineArt>,
)
