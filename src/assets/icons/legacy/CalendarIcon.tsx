/*
 * Draws a calendar page with two binding rings, a header rule at y 9 and a dot for a day.
 */
import { drawing, square } from '@/assets/drawing'
import { LineArt } from '../LineArt'

export const CalendarIcon = drawing(
  square(24),
  <LineArt weight={1.5} paint="currentColor" dot={[16, 16]}>
    <path d="M8 2v3" />
    <path d="M16 2v3" />
    <rect x={3} y={3} width={18} height={18} rx={2} />
    <path d="M3 9h18" />
  </LineArt>,
)
