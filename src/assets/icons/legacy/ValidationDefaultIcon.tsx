/*
 * Draws a ring with a centre dot, like a selected radio button.
 */
import { drawing, square } from '@/assets/drawing'
import { LineArt } from '../LineArt'

export const ValidationDefaultIcon = drawing(
  square(24),
  <LineArt weight={1.5} paint="currentColor" dot={[12, 12]}>
    <circle cx={12} cy={12} r={8} />
  </LineArt>,
)
