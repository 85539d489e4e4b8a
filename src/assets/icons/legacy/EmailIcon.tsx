/*
 * Draws an envelope; the flap's ends meet the side edges at y 7.
 */
import { drawing, square } from '@/assets/drawing'
import { LineArt } from '../LineArt'

export const EmailIcon = drawing(
  square(24),
  <LineArt weight={1.5} paint="currentColor">
    <path d="m22 7-8.991 5.727a2 2 0 0 1-2.009 0L2 7" />
    <rect x={2} y={4} width={20} height={16} rx={2} />
  </LineArt>,
)
