/*
 * Draws an identity card with a head and shoulders on the left and two short text lines on the
 * right.
 */
import { drawing, square } from '@/assets/drawing'
import { LineArt } from '../LineArt'

export const UserIdentificationIcon = drawing(
  square(24),
  <LineArt weight={1.5} paint="currentColor">
    <path d="M13 19a4 4 0 0 0-8 0" />
    <path d="M16 10h2" />
    <path d="M16 14h2" />
    <circle cx={9} cy={12} r={3} />
    <rect x={2} y={5} width={20} height={14} rx={2} />
  </LineArt>,
)
