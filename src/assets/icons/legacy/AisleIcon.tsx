/*
 * Draws two columns of three cells and, between them, a dashed line that ends in a dot.
 */
import { drawing, square } from '@/assets/drawing'
import { LineArt } from '../LineArt'

export const AisleIcon = drawing(
  square(24),
  <LineArt weight={1.5} paint="currentColor" dot={[12, 19]}>
    <rect x={3} y={3} width={5} height={18} rx={1.5} />
    <rect x={16} y={3} width={5} height={18} rx={1.5} />
    <path d="M3 9h5M3 15h5M16 9h5M16 15h5M12 4v3M12 11v3" />
  </LineArt>,
)
