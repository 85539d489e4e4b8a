/*
 * Draws two list items, a box beside a long and a short text line in both.
 */
import { drawing, square } from '@/assets/drawing'
import { LineArt } from '../LineArt'

export const ItemsListIcon = drawing(
  square(24),
  <LineArt weight={1.5} paint="currentColor">
    <rect x={3} y={4} width={6} height={6} rx={1} />
    <rect x={3} y={14} width={6} height={6} rx={1} />
    <path d="M13 5h8M13 9h5M13 15h8M13 19h5" />
  </LineArt>,
)
