/*
 * Draws a page layout with header and sidebar; the dot is centred in the remaining area, which
 * spans 9 to 21.
 */
import { drawing, square } from '@/assets/drawing'
import { withIconAria } from '@/assets/withIconAria'
import { LineArt } from '../LineArt'

export const ContentPageIcon = withIconAria(
  drawing(
    square(24),
    <LineArt weight={1.5} paint="currentColor" dot={[15, 15]}>
      <rect width={18} height={18} x={3} y={3} rx={2} />
      <path d="M3 9h18" />
      <path d="M9 21V9" />
    </LineArt>,
  ),
)
